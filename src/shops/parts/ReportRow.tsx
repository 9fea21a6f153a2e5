import { Text } from 'react-native';

import { byline, formatReportDate, timeOf, waterNameOf } from '@/shops/model/formats';
import type { ListedReport } from '@/shops/model/records';

import { RatingDot } from './chips';
import { Chevron, Row, RowText } from './rows';

interface Props {
  report: ListedReport;
  /** What a press does, for screen readers. */
  verb: 'Edit' | 'Open';
  onPress?: (reportId: string) => void;
  className?: string;
}

/** A report in the lists of its own shop. */
export const ReportRow = ({ report, verb, onPress, className }: Props) => (
  <Row
    accessibilityLabel={`${verb} report on ${waterNameOf(report)}`}
    onPress={onPress && (() => onPress(String(report.id)))}
    className={className}
  >
    <RatingDot rating={report.rating} />
    <RowText title={waterNameOf(report)} subtitle={byline(report.author, timeOf(report))} />
    <Text className="font-secondary text-12 text-text-neutral-03">{formatReportDate(timeOf(report))}</Text>
    {onPress && <Chevron />}
  </Row>
);
