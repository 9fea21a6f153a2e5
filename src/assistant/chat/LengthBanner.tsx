import { SpokenText } from '@libs/ui/display/SpokenText';

import { hardLimit, warningLimit } from '@/assistant/model/messages';

const look = 'mx-4 mb-2 rounded-lg p-3 font-secondary-600 text-14';

/** Tells that a conversation is nearly full, or full. */
export const LengthBanner = ({ wordCount }: { wordCount: number }) => {
  const words = wordCount.toLocaleString();
  if (wordCount < warningLimit) return null;
  return wordCount < hardLimit ? (
    <SpokenText className={look} style={{ backgroundColor: '#fef3c7', color: '#78350f' }}>
      {`⚠️ This conversation is approaching its maximum length (${words} / ${hardLimit.toLocaleString()} words). Consider starting a new conversation soon.`}
    </SpokenText>
  ) : (
    <SpokenText className={look} style={{ backgroundColor: '#fee2e2', color: '#7f1d1d' }}>
      {`🚫 This conversation has reached its maximum length (${words} words). Please start a new conversation to continue.`}
    </SpokenText>
  );
};
