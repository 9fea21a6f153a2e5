import { qmAmpli } from '@libs/data-access/ampli';
import { JOURNAL_EMPTY_STATE_LEARN_MORE_AUTO_SHOWN } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { SlidesEmptyJournal1FindYourNextFishImg } from '@libs/ui/assets/ImageAssets';
import { Button } from '@libs/ui/Button';
import { emptyJournalSlides } from '@libs/ui/media/emptyJournalSlides';
import { EmptyStateCarousel } from '@libs/ui/media/EmptyStateCarousel';
import type { EmptyStateCarouselSession } from '@libs/ui/media/useCarouselSession';
import { useFullscreenOverlay } from '@libs/ui/sheets/FullscreenOverlayProvider';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Pressable, Text, View } from 'react-native';

import { startNewCatch } from '@/journal/catch/state/routes';

const wasSeen = () => Storage.getItem(JOURNAL_EMPTY_STATE_LEARN_MORE_AUTO_SHOWN) === 'true';

type Trigger = 'auto_first_view' | 'learn_more_button';

/** One showing of the carousel. It is reported once, by the first way out that is taken. */
const beginVisit = (trigger: Trigger) => {
  const began = Date.now();
  const isFirstView = !wasSeen();
  let isOver = false;
  let session: EmptyStateCarouselSession = {
    currentSlide: 1,
    slide1ViewCount: 1,
    slide2ViewCount: 0,
    slide3ViewCount: 0,
    slideSequence: '1',
  };
  return {
    note: (next: EmptyStateCarouselSession) => void (session = next),
    end: (
      exitAction: 'close_button' | 'cta_button' | 'swipe_dismiss',
      duration = Math.max(Date.now() - began, 0),
    ) => {
      if (isOver) return;
      isOver = true;
      Storage.setItem(JOURNAL_EMPTY_STATE_LEARN_MORE_AUTO_SHOWN, 'true');
      qmAmpli.emptyStateJournalCarousel({
        trigger,
        exit_action: exitAction,
        exit_slide: session.currentSlide,
        is_first_view: isFirstView,
        slide_1_view_count: session.slide1ViewCount,
        slide_2_view_count: session.slide2ViewCount,
        slide_3_view_count: session.slide3ViewCount,
        slide_sequence: session.slideSequence,
        session_duration_ms: duration,
      });
    },
  };
};

/** Until the screen has slid in. */
const SETTLED_MS = 400;

/** The journal before its first catch. Its introduction opens by itself until it has been closed once. */
export const EmptyJournalList = () => {
  const { showFullscreenOverlay, hideFullscreenOverlay, isFullscreenOverlayVisible } = useFullscreenOverlay();
  const introduce = (trigger: Trigger) => {
    const visit = beginVisit(trigger);
    showFullscreenOverlay({
      onRequestClose: () => visit.end('swipe_dismiss'),
      content: (
        <EmptyStateCarousel
          slides={emptyJournalSlides}
          completeButtonLabel="Start Your Journal"
          footerText="Start Your Journal"
          onSessionUpdate={visit.note}
          onSessionComplete={(session) => {
            visit.note(session);
            visit.end(session.exitAction, session.sessionDurationMs);
          }}
          onClose={hideFullscreenOverlay}
          onComplete={() => {
            visit.end('cta_button');
            hideFullscreenOverlay();
            startNewCatch();
          }}
        />
      ),
    });
  };

  const isFocused = useIsFocused();
  const introduceOnce = useEffectEvent(() => {
    if (!wasSeen() && !isFullscreenOverlayVisible) introduce('auto_first_view');
  });
  useEffect(() => {
    if (!isFocused) return undefined;
    const timer = setTimeout(() => introduceOnce(), SETTLED_MS);
    return () => clearTimeout(timer);
  }, [isFocused]);

  return (
    <View className="items-center gap-4 p-6">
      <Text accessibilityRole="header" className="font-primary-700 text-24 text-text-neutral-01">
        My Journal
      </Text>
      <SlidesEmptyJournal1FindYourNextFishImg resizeMode="contain" style={{ width: 220, height: 180 }} />
      <Text className="text-center font-primary-600 text-18 text-text-neutral-01">
        Privately log catches to track your days on the water
      </Text>
      <Text className="text-center font-secondary-500 text-14 text-text-neutral-03">
        Great anglers spot patterns others miss because they journal. Effortless logging makes it easy to do
        the same.
      </Text>
      <View className="w-60">
        <Button
          variant="primary-01"
          size="medium"
          fullWidth
          accessibilityLabel="Add a journal entry"
          onPress={() => startNewCatch()}
        >
          <Button.Text>Add a journal entry</Button.Text>
        </Button>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Learn more about journaling"
        hitSlop={12}
        onPress={() => introduce('learn_more_button')}
        className="active:opacity-50"
      >
        <Text className="font-secondary-700 text-16 text-text-accent-02">Learn more</Text>
      </Pressable>
    </View>
  );
};
