import { Loader as Shared, type LoaderProps } from '../../components/Loader';
import { loaderLogoAnimation, loaderLogoAnimationNoText } from '../../helpers/logoAnimations';

export const Loader = ({ title }: Pick<LoaderProps, 'title'>) => (
  <Shared title={title} animation={title ? loaderLogoAnimation : loaderLogoAnimationNoText} />
);

Loader.displayName = 'Loader';
