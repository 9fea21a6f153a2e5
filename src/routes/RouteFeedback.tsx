import { FeedbackButton } from '@libs/ui/buttons/FeedbackButton';

export const RouteFeedback = () => <FeedbackButton label="Send feedback about this route" />;
