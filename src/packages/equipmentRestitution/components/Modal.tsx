import type { ComponentProps } from 'react';

import { Modal as Dialog } from '@/design/editions/restitution';
import { useResolverBack } from '@/packages/kit';

/** The shell of a route that is presented as a modal. Closing it leaves the route. */
export function Modal(props: ComponentProps<typeof Dialog>) {
  const [back] = useResolverBack();
  return <Dialog {...props} active closeIcon onClose={back} />;
}
