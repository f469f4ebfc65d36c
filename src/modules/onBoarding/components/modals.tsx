/*
 * Holds the two modals of the first launch: one that answers a refused permission, and one that
 * ends the steps. Both are opened and closed by their parent, through isOpen and callbacks. The
 * first leaves every action to its callbacks, whereas the second finds its destinations in
 * onboardingStore, which setup must have filled before the buttons can lead anywhere.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import { isIOS } from '@/core/utils/device';
import { Button, Icon, IconSize, Modal, ModalBody, ModalFooter, SpacerSize, Text } from '@/design/app';
import { navigateUnchecked } from '@/navigation/navigate';
import { useTags } from '@/screenHelpers/tags/useTags';

import { useHasNoLinesStep } from '../steps/helpers';
import { t } from '../steps/wording.fr';
import { pageOf } from './OnboardingTemplate';

interface OnboardingModalTemplateProps {
  isOpen: boolean;
  title: string;
  description: string;
  /**
   * An empty name counts as none: the double negation keeps React Native from receiving a bare
   * string inside a View, which it refuses.
   */
  iconName?: string;
  buttonText: string;
  buttonFn: () => void;
  buttonNextFn: () => void;
  tagPage?: string;
  /**
   * Passed straight to the modal, for work that has to wait until it is hidden.
   */
  onModalHide?: () => void;
}

/** Answers a refused permission. Only its buttons close it. */
export const OnboardingModalTemplate = observer(function OnboardingModalTemplate(
  props: OnboardingModalTemplateProps,
) {
  const { isOpen, title, description, iconName, buttonText, buttonFn, buttonNextFn, tagPage } = props;
  const { sendTags } = useTags();
  // On iOS, when the step about lines is left out, the second button takes another text. Its
  // action stays buttonNextFn in both cases.
  const isLast = useHasNoLinesStep() && isIOS;
  // The page tag is sent when the modal opens, not when it mounts closed, and again at each later
  // opening. Without tagPage nothing is sent.
  useEffect(() => {
    if (isOpen && tagPage) void sendTags(TagCoType.PAGE, pageOf(tagPage));
  }, [isOpen, sendTags, tagPage]);

  return (
    <Modal active={isOpen} title={title} hideCloseButton swipable={false} onModalHide={props.onModalHide}>
      <ModalBody>
        <View style={styles.column}>
          {!!iconName && <Icon name={iconName} size={IconSize.LARGE} align="ALIGNED_CENTER" />}
          <Text level="TWO" testId="description">
            {description}
          </Text>
        </View>
      </ModalBody>
      <ModalFooter>
        <View style={styles.column}>
          <Button testId="buttonFn" onClick={() => buttonFn()}>
            {buttonText}
          </Button>
          <Button variant="SECONDARY" testId="backButton" onClick={() => buttonNextFn()}>
            {t(
              `modules.onBoarding.modal.template.${isLast ? 'delegatedOrRestrictedBackButton' : 'backButton'}`,
            )}
          </Button>
        </View>
      </ModalFooter>
    </Modal>
  );
});

interface EndModalProps {
  isOpen: boolean;
  closeModal: (isOpen: boolean) => void;
  onModalHide?: () => void;
}

/** Offers the box's set-up to whoever has one, and the way home. */
export const EndModal = observer(function EndModal({ isOpen, closeModal, onModalHide }: EndModalProps) {
  // externNav is undefined until the store's setup has run. The buttons then close the modal and
  // navigate nowhere.
  const { externNav, isBoxClient } = useStores().onboardingStore;
  // The name completes the key, so text('title') reads modules.onBoarding.modal.end.title.
  const text = (name: string) => t(`modules.onBoarding.modal.end.${name}`);

  // The modal is told to close before the navigation, so that it doesn't stay open over the screen
  // that follows.
  function setUpBox() {
    closeModal(false);
    if (externNav) navigateUnchecked(externNav.nextOnboarding.path);
  }

  // Two navigations in this order: first to the leave path, then to nextPath, which is told
  // through isOnboarding where the customer comes from. Somebody with a box finds this on the
  // second button; for others it is the main one.
  function leave() {
    closeModal(false);
    if (!externNav) return;
    navigateUnchecked(externNav.leave.path);
    navigateUnchecked(externNav.leave.nextPath, { isOnboarding: true });
  }

  return (
    <Modal active={isOpen} title={text('title')} onClose={() => closeModal(false)} onModalHide={onModalHide}>
      <ModalBody>
        <Text level="TWO" testId="endDescription">
          {text('description')}
        </Text>
      </ModalBody>
      <ModalFooter>
        <View style={styles.column}>
          <Button testId="endContinuOnboardingButton" onClick={isBoxClient ? setUpBox : leave}>
            {text(isBoxClient ? 'ContinuOnboardingButton' : 'leaveButton')}
          </Button>
          {isBoxClient && (
            <Button variant="SECONDARY" testId="endLeaveButton" onClick={leave}>
              {text('leaveButton')}
            </Button>
          )}
        </View>
      </ModalFooter>
    </Modal>
  );
});

const styles = StyleSheet.create({ column: { gap: SpacerSize.THREE } });
