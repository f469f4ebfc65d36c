/** Whether opacity and place can move without our code: the phone does that, a browser does not. */
export const nativeDriver = true;
