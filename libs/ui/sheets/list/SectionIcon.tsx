import { IonIcon, type IonIconName, MaterialIcon, type MaterialIconName } from '../../icons';
import { ListItemIcon } from './drawerListKit';

/** Whole class names: the styles are made from those that stand in the code. */
const tones = {
  cloud: {
    bgColor: 'bg-background-utilities-cloud-chip',
    fillColor: 'text-text-utilities-cloud-chip',
  },
  waterways: {
    bgColor: 'bg-background-utilities-waterways-chip',
    fillColor: 'text-text-utilities-waterways-chip',
  },
  events: {
    bgColor: 'bg-background-utilities-events-chip',
    fillColor: 'text-text-utilities-events-chip',
  },
  lime: {
    bgColor: 'bg-background-utilities-lime-chip',
    fillColor: 'text-text-utilities-lime-chip',
  },
  ochre: {
    bgColor: 'bg-background-utilities-ochre-chip',
    fillColor: 'text-text-utilities-ochre-chip',
  },
  'gray-green': {
    bgColor: 'bg-background-utilities-gray-green-chip',
    fillColor: 'text-text-utilities-gray-green-chip',
  },
  'fishing-access': {
    bgColor: 'bg-background-utilities-fishing-access-chip',
    fillColor: 'text-text-utilities-fishing-access-chip',
  },
};

type Props = { tone?: keyof typeof tones } & (
  | { name: IonIconName; material?: never }
  | { material: MaterialIconName; name?: never }
);

/** The coloured square that tells a drawer's sections and rows apart. */
export const SectionIcon = ({ tone = 'cloud', name, material }: Props) => (
  <ListItemIcon
    {...tones[tone]}
    icon={(icon) =>
      material ? (
        <MaterialIcon {...icon} size={14} name={material} />
      ) : (
        <IonIcon {...icon} size={13} name={name} />
      )
    }
  />
);
