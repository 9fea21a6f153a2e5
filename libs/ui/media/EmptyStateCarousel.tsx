import { Button } from '@libs/ui/Button';
import { cn } from '@libs/ui/cn';
import { useRef, useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { EmptyStateCarouselPagination } from './EmptyStateCarouselPagination';
import type { EmptyStateSlide } from './EmptyStateSlide';
import { EmptyStateSlideView } from './EmptyStateSlideView';
import { Pager, type PagerHandle } from './Pager';
import {
  type EmptyStateCarouselSession,
  type FinishedCarouselSession,
  useCarouselSession,
} from './useCarouselSession';

interface Props {
  slides: readonly EmptyStateSlide[];
  /** Of the large button on the last slide. */
  completeButtonLabel?: string;
  /** By the large button on the last slide, or by the footer. */
  onComplete?: () => void;
  /** Without it there is no button to close. */
  onClose?: () => void;
  onSessionUpdate?: (session: EmptyStateCarouselSession) => void;
  onSessionComplete?: (session: FinishedCarouselSession) => void;
  /** A way to the end from every slide. */
  footerText?: string;
  showAction?: boolean;
  className?: string;
}

/** Slides that explain a feature as long as it has nothing to show. */
export const EmptyStateCarousel = ({
  slides,
  completeButtonLabel = '',
  onComplete,
  onClose,
  onSessionUpdate,
  onSessionComplete,
  footerText,
  showAction = true,
  className,
}: Props) => {
  const session = useCarouselSession({ onSessionUpdate, onSessionComplete });
  const pager = useRef<PagerHandle>(null);
  const [activeIndex, setActiveIndex] = useState(0);
  const [width, setWidth] = useState(0);
  const [actionHeight, setActionHeight] = useState(120);
  if (slides.length === 0) return null;

  const isLast = activeIndex >= slides.length - 1;
  const label = isLast ? completeButtonLabel : (slides[activeIndex]?.nextButtonLabel ?? 'Show me more');
  const next = () => {
    if (!isLast) {
      pager.current?.show(activeIndex + 1);
      return;
    }
    session.complete('cta_button');
    onComplete?.();
  };
  const close = () => {
    session.complete('close_button');
    onClose?.();
  };

  return (
    <View
      className={cn('size-full', className)}
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
    >
      {onClose && (
        <Button
          variant="subtle-02"
          size="small"
          accessibilityLabel="Close carousel"
          onPress={close}
          className="min-h-11 self-start border-0 bg-transparent"
        >
          <Button.Text className="text-left text-text-accent-02">Close</Button.Text>
        </Button>
      )}
      <View className="flex-1">
        {width > 0 && (
          <Pager
            ref={pager}
            items={slides}
            width={width}
            onPassing={setActiveIndex}
            onPage={(page) => {
              setActiveIndex(page);
              session.visit(page);
            }}
            renderPage={(slide) => (
              <EmptyStateSlideView slide={slide} bottomSpace={showAction ? actionHeight + 16 : 16} />
            )}
          />
        )}
      </View>
      {showAction && (
        <View
          className="absolute inset-x-0 bottom-0 bg-background-neutral-01 px-4 pb-4"
          onLayout={(event) => setActionHeight(event.nativeEvent.layout.height)}
        >
          {slides.length > 1 && (
            <View
              accessible
              role="img"
              accessibilityLabel={`Slide ${activeIndex + 1} of ${slides.length}`}
              className="mb-2"
            >
              <EmptyStateCarouselPagination activeIndex={activeIndex} slideIds={slides.map(({ id }) => id)} />
            </View>
          )}
          <Button fullWidth accessibilityLabel={label} onPress={next}>
            <Button.Text>{label}</Button.Text>
          </Button>
          {footerText && (
            // Its place stays, so that the button above doesn't jump away from the finger.
            <View className="mt-2 h-9 items-center justify-center">
              {footerText !== label && (
                <Pressable
                  accessibilityRole="button"
                  accessibilityLabel={footerText}
                  hitSlop={8}
                  onPress={onComplete}
                  className="active:opacity-50"
                >
                  <Text className="font-secondary-600 text-14 text-text-neutral-01">{footerText}</Text>
                </Pressable>
              )}
            </View>
          )}
        </View>
      )}
    </View>
  );
};
