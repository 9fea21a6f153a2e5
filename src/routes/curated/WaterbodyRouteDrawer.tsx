import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { SimpleTabbedDrawer } from '@libs/ui/sheets/tabbed/SimpleTabbedDrawer';

import { ConditionsOverview } from '@/conditions';
import { type CuratedRouteFeature, findRouteCenter, getRouteName } from '@/routes/model/curatedRoute';
import { RouteSubHeader } from '@/routes/RouteSubHeader';

import { PlainText } from './PlainText';
import { ConditionsSection, countConditionsTab, RouteDetails } from './routeSections';

/** A shorter `RouteDrawer`, without sharing, distances or a footer. No screen shows it. */
export const WaterbodyRouteDrawer = ({
  route,
  onClose,
}: {
  route: CuratedRouteFeature;
  onClose: () => void;
}) => {
  const name = getRouteName(route);
  const { structured_difficulty, difficulty: rating, description } = route.properties ?? {};
  const difficulty = String(structured_difficulty || rating || 'N/A');
  const centre = findRouteCenter(route);
  const text = <PlainText label="Route description" text={description} />;
  const overview = (
    <>
      <RouteDetails rows={{ Difficulty: difficulty }} />
      {!!description && text}
    </>
  );
  const conditions = centre ? (
    <ConditionsSection>
      <ConditionsOverview
        lat={centre[1]}
        lng={centre[0]}
        type="poi"
        id={String(route.id ?? '')}
        waterBodyName={name}
      />
    </ConditionsSection>
  ) : (
    <SectionText>Location data unavailable for this route.</SectionText>
  );
  return (
    <SimpleTabbedDrawer
      title={name}
      onClose={onClose}
      subHeader={<RouteSubHeader facts={['Route', difficulty !== 'N/A' && `Class ${difficulty}`]} />}
      onTabChange={countConditionsTab(name)}
      tabs={[
        { key: 'overview', title: 'Overview', content: overview },
        { key: 'description', title: 'Description', content: text },
        { key: 'conditions', title: 'Conditions', content: conditions },
      ]}
    />
  );
};
