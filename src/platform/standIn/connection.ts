/** Whether the played phone is cut off; the network's stand-in knows, once it is there. */
export const connection = { isOffline: () => false };
