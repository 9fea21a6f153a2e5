import { rivers } from '../../region';

export const examples = { FETCH_RIVER: { id: rivers.features[0]!.properties.uuid } };
