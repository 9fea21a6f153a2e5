import { navigate } from '@libs/common/app/navigationRef';
import { RoundButton } from '@libs/ui/sheets/HeaderActions';
import { Button } from '@libs/ui/UiKit';
import { useState } from 'react';

import { AllowLocationModal, AllowTrackingModal } from '@/account';
import { useModals } from '@/account/model/ModalsContext';
import {
  DYNAMIC_ONBOARDING_TUTORIAL_FIND_PLACE_FLOW,
  SETTINGS_TUTORIAL_FLOW,
  type TutorialFlow,
} from '@/account/model/tutorialFlows';
import { useTutorialTooltips } from '@/account/model/TutorialTooltipContext';
import { ShareTooltip } from '@/app/share/ShareTooltip';

import { type GalleryArea, Specimen } from './Specimen';

const Content = () => {
  const { startTutorial } = useTutorialTooltips();
  const { setShowNotificationsModal, showTrackingModal, setShowTrackingModal } = useModals();
  const [explainsLocation, explainLocation] = useState(false);
  const [explainsSharing, explainSharing] = useState(false);
  const start = (flow: TutorialFlow) => {
    navigate('Dashboard', { screen: 'MapNavigator' });
    startTutorial(flow);
  };
  return (
    <>
      <Specimen name="Tours of the map">
        <Button onPress={() => start(DYNAMIC_ONBOARDING_TUTORIAL_FIND_PLACE_FLOW)}>
          <Button.Text>Find a place</Button.Text>
        </Button>
        <Button onPress={() => start(SETTINGS_TUTORIAL_FLOW)}>
          <Button.Text>Customize the map</Button.Text>
        </Button>
      </Specimen>
      <Specimen name="ShareTooltip">
        <ShareTooltip isVisible={explainsSharing} onClose={() => explainSharing(false)}>
          <RoundButton icon="share-outline" size={18} label="Share" />
        </ShareTooltip>
        <Button variant="subtle-02" onPress={() => explainSharing(true)}>
          <Button.Text>Explain</Button.Text>
        </Button>
      </Specimen>
      <Specimen name="AllowLocationModal, AllowNotificationsModal, AllowTrackingModal">
        <Button variant="subtle-02" onPress={() => explainLocation(true)}>
          <Button.Text>Location</Button.Text>
        </Button>
        <Button variant="subtle-02" onPress={() => setShowNotificationsModal(true)}>
          <Button.Text>Notifications</Button.Text>
        </Button>
        <Button variant="subtle-02" onPress={() => setShowTrackingModal(true)}>
          <Button.Text>Tracking</Button.Text>
        </Button>
        <AllowLocationModal
          visible={explainsLocation}
          onNext={() => explainLocation(false)}
          onClose={() => explainLocation(false)}
        />
        <AllowTrackingModal visible={showTrackingModal} onNext={() => undefined} />
      </Specimen>
    </>
  );
};

export const tours: GalleryArea = { title: 'Tours and permissions', Content };
