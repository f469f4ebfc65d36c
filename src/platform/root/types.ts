import type { ComponentType } from 'react';

/** Registers the application's outermost component under the name by which the system launches it. */
export type RegisterRoot = (name: string, component: ComponentType) => void;
