import { followedConditions, followedStations } from '../data/myWaters';
import { sampleUser } from '../data/users';

const condition = followedConditions.of(sampleUser())[0]!;
const { flowSiteId } = followedStations.of(sampleUser())[0]!;
const ofAnother = (record: { owner?: string }) => record.owner !== sampleUser().uuid;

export const examples = {
  FOLLOW_FLOW_STATION: { id: '20', waterName: 'Unknown River' },
  EDIT_FOLLOWED_FLOW_STATION: { id: flowSiteId, input: { stationName: 'Bridge', idealFlowLow: null } },
  UNFOLLOW_FLOW_STATION: { id: flowSiteId },
  UPDATE_MY_WATER_CARDS_ORDER: {
    flowStations: [{ flowSiteId, order: 1 }],
    conditions: [{ uuid: condition.uuid, order: 0 }],
  },
  FOLLOW_CONDITION: {
    input: { uuid: 'new', name: 'Put-in', waterName: 'Ruby River', coordinates: condition.coordinates },
  },
  EDIT_FOLLOWED_CONDITION: { uuid: condition.uuid, input: { name: 'Bend', idealConditions: [] } },
  DELETE_FOLLOWED_CONDITION: { uuid: condition.uuid },
  SAVE_SHARED_CONDITION: { uuid: followedConditions.all().find(ofAnother)!.uuid },
  SAVE_SHARED_FLOW_STATION: { followedFlowStationUuid: followedStations.all().find(ofAnother)!.uuid },
};
