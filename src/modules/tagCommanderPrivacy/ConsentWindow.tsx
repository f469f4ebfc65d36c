/*
 * Asks the customer to accept, refuse or customise what vendors may do, in a window that appears
 * once the splash screen has gone. Accepting and refusing go to TagCoPrivacyModule, and the window
 * closes when the store no longer needs a choice. Customising closes it at once and notes which
 * page of the privacy centre to open, which happens only when the window reports that it is
 * hidden. Links in the text either lead to that centre or swap the question for a web page in the
 * same window.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { CustomSection } from '@/components/layout/CustomSection';
import { HtmlText } from '@/components/html/HtmlText';
import { getUrl } from '@/core/config/urls';
import { useStores } from '@/core/stores';
import {
  Button,
  Icon,
  IconName,
  IconSize,
  Link,
  Modal,
  ModalBody,
  ModalFooter,
  Spacer,
  SpacerSize,
  View,
} from '@/design/app';
import { WebviewScreen } from '@/screens/WebviewScreen';

import { TagCoPrivacyModule } from './TagCoPrivacyModule';
import { t } from './wording.fr';

/**
 * Compared as a whole in follow, so the link in the text has to match it exactly.
 */
const partnersLink = 'zuvep://partenaires';

/** Shown as long as there is something to choose, or until the customer turns to the privacy centre. */
function useQuestion() {
  const { appFlowStore, kaleon, tagCoPrivacyStore } = useStores();
  const { splashHidden } = appFlowStore;
  const { needToDisplayRgpdModal } = tagCoPrivacyStore;
  // Kept apart from the store's flag, because customise must hide the window while the store still
  // needs a choice.
  const [active, setActive] = useState(false);
  // Undefined means that no centre was asked for, so hiding the window after accepting or refusing
  // opens nothing.
  const [centre, setCentre] = useState<{ vendorScreen: boolean }>();

  useEffect(() => {
    // Runs only when one of the two flags changes, so a window closed by customise isn't brought
    // back by an ordinary render.
    if (splashHidden) setActive(needToDisplayRgpdModal);
  }, [splashHidden, needToDisplayRgpdModal]);

  const trace = (error: unknown) => kaleon.traceError(error, 'ConsentWindow');
  return {
    active,
    /** The consent service keeps the choice and tells of it, which hides the question. */
    accept: () => void TagCoPrivacyModule.acceptAllConsents().catch(trace),
    refuse: () => void TagCoPrivacyModule.refuseAllConsents().catch(trace),
    customise(vendorScreen: boolean) {
      setCentre({ vendorScreen });
      setActive(false);
    },
    /** Phones show one window at a time, so the centre waits until this one has gone. */
    openCentre() {
      if (!centre) return;
      // Cleared so that a later hiding doesn't open the centre again. The function below still
      // reads the value captured by this render.
      setCentre(undefined);
      const title = t('modules.tagCommanderPrivacy.title');
      const open = () =>
        TagCoPrivacyModule.openPrivacyOnVendorScreen(centre.vendorScreen, title).catch(trace);
      setTimeout(open, 10);
    },
  };
}

/** Asks what outside vendors may do. */
export const ConsentWindow = observer(function ConsentWindow() {
  const { height } = useWindowDimensions();
  const { active, accept, refuse, customise, openCentre } = useQuestion();
  // Holds the address of the web page shown in place of the question. Clearing it brings the
  // question back, still unanswered.
  const [page, setPage] = useState('');
  const privacyPolicy = getUrl({ key: 'legalPrivacyPolicy' }).url;

  function follow(address: string) {
    // The partners link opens the centre on its vendor page, and http or https addresses open
    // inside the window. Other schemes do nothing.
    if (address === partnersLink) customise(true);
    else if (address.startsWith('http')) setPage(address);
  }

  // With no close button and no swipe, the window is left by accepting, refusing or customising.
  return (
    <Modal
      active={active}
      title={t('modules.tagCommanderPrivacy.GDPRPopin.title')}
      hideCloseButton
      swipable={false}
      onModalHide={openCentre}
    >
      {page ? (
        <>
          <CustomSection paddingless={['HORIZONTAL', 'VERTICAL']} style={{ height: height * 0.6 }}>
            <WebviewScreen webviewParams={{ uri: page }} />
          </CustomSection>
          <ModalFooter>
            <Button variant="CONVERSION" testId="btnPrivacyClose" onClick={() => setPage('')}>
              {t('modules.tagCommanderPrivacy.GDPRPopin.close')}
            </Button>
          </ModalFooter>
        </>
      ) : (
        <>
          <ModalBody>
            <View align="ALIGNED_CENTER">
              <Icon name={IconName.LOGO} size={IconSize.LARGE} />
            </View>
            <Spacer size={SpacerSize.THREE} />
            <HtmlText
              html={t('modules.tagCommanderPrivacy.GDPRPopin.content', { privacyPolicy })}
              onLink={follow}
            />
          </ModalBody>
          <ModalFooter>
            <Link typo="has-text-centered" testId="btnPrivacyDecline" onClick={refuse}>
              {t('modules.tagCommanderPrivacy.GDPRPopin.decline')}
            </Link>
            <Spacer size={SpacerSize.FOUR} />
            <Button variant="PRIMARY" testId="btnPrivacyAccept" onClick={accept}>
              {t('modules.tagCommanderPrivacy.GDPRPopin.accept')}
            </Button>
            <Button variant="SECONDARY" testId="btnPrivacyChoose" onClick={() => customise(false)}>
              {t('modules.tagCommanderPrivacy.GDPRPopin.choose')}
            </Button>
          </ModalFooter>
        </>
      )}
    </Modal>
  );
});
