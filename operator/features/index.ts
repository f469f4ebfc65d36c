import type { Feature } from './Feature';
import * as listed from './list';

export const features: Feature[] = Object.values(listed);
