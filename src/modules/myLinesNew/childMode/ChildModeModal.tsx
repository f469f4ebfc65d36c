/*
 * Draws a modal of four explained points and two buttons, whose open state is a flag in the shared
 * line selector store rather than in the component. The introduction hook raises that flag when
 * its screen has focus, and either button or the modal's own close lowers it. The modal is active
 * only while the flag is up and the line carries the child tag.
 */
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import { Button, Modal, ModalBody, ModalFooter, SpacerSize, Text, View } from '@/design/app';
import { useRedirectToLines } from '@/modules/customizeMyLines';
import { useTagChildLine } from '@/screenHelpers/tags/useTagChildLine';

import { useChildModeIntroduction } from './useChildModeIntroduction';
import { childText } from './wording.fr';

const text = (name: string) => childText(`explanatoryModal.${name}`);

/** Explains the child mode to a holder: by itself at first, and then from the line's tag. */
export const ChildModeModal = observer(function ChildModeModal() {
  const { lineSelectoreStore } = useStores();
  const { showChildTag } = useTagChildLine();
  const { handleRedirectToLines } = useRedirectToLines();
  // The write goes through runInAction because the flag is shared store state, and the observer
  // wrapper then redraws the modal as inactive.
  const close = () => runInAction(() => (lineSelectoreStore.openChildModeModal = false));
  useChildModeIntroduction();

  function configure() {
    // The flag outlives this screen, so it is lowered before leaving; otherwise the modal would
    // still be open on the way back.
    close();
    handleRedirectToLines();
  }

  return (
    <Modal
      active={showChildTag && lineSelectoreStore.openChildModeModal}
      title={text('title')}
      onClose={close}
    >
      <ModalBody tabIndex={0} style={styles.body}>
        <Text level="ONE" typo="has-text-weight-semibold">
          {text('description')}
        </Text>
        {['item1', 'item2', 'item3', 'item4'].map((item) => (
          <View key={item}>
            <Text level="TWO" typo="has-text-weight-semibold">
              {text(`items.${item}.title`)}
            </Text>
            <Text level="TWO">{text(`items.${item}.description`)}</Text>
          </View>
        ))}
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={configure}>
          {text('configure')}
        </Button>
        <Button variant="SECONDARY" onClick={close}>
          {text('close')}
        </Button>
      </ModalFooter>
    </Modal>
  );
});

const styles = StyleSheet.create({ body: { gap: SpacerSize.FOUR } });
