export interface HomeModalProps {
  isOpen: boolean;
  handleClose: () => void;
}
