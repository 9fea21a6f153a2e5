import { conversations } from '../data/conversations';
import { notifications } from '../data/notifications';
import { partnerBrands } from '../data/partnerBrands';
import { reels } from '../data/reels';
import { sampleUser } from '../data/users';

const { uuid } = reels.of(sampleUser())[0]!;
const [brand] = partnerBrands.all();
const conversation = { conversationId: conversations.of(sampleUser())[0]!.uuid };

export const examples = {
  GET_NOTIFICATIONS: { limit: 30, offset: 30 },
  MARK_NOTIFICATION_READ: { uuid: notifications.all()[0]!.uuid },
  UPDATE_NOTIFICATION_PREFERENCES: { input: { hazards: false } },
  CREATE_RIVANET_REELS_SUBMISSION: {
    input: { uuid: 'new', lat: 45.5, long: -111.3, notes: '', zoom: 'med' },
  },
  UPDATE_RIVANET_REELS_SUBMISSION: { uuid, input: { screenshotUri: 'https://media.example/1' } },
  RIVANET_REELS_SUBMISSION: { uuid },
  DELETE_RIVANET_REELS_SUBMISSION: { uuid },
  PARTNER_BRAND: { slug: brand!.slug },
  REDEEM_PARTNER_BENEFIT: { brandUuid: brand!.uuid },
  QUERY_CONVERSATION_HISTORY: conversation,
  MUTATION_SUBMIT_CHAT_REQUEST: { clientRequestId: 'new', userMessage: 'Where to, today?' },
  QUERY_POLL_CHAT_REQUEST: { clientRequestId: 'new' },
  MUTATION_DELETE_CONVERSATION: conversation,
  MUTATION_SUBMIT_AI_FEEDBACK: { ...conversation, isPositiveOrNegative: true },
  ADS_BY_PLACEMENT: { placement: 'poi-drawer' },
};
