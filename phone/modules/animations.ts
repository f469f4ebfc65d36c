import type { Android } from '../android/Android';

interface Animation {
  toValue?: number;
  frames?: number[];
  /** -1 repeats it until it is stopped. */
  iterations?: number;
}

type End = (result: { finished: boolean; value?: number | undefined }) => void;

/** What builds the graph of animated values, which nothing computes here. */
const graphMethods = `startOperationBatch finishOperationBatch createAnimatedNode updateAnimatedNodeConfig
  dropAnimatedNode getValue startListeningToAnimatedNodeValue stopListeningToAnimatedNodeValue
  connectAnimatedNodes disconnectAnimatedNodes setAnimatedNodeValue setAnimatedNodeOffset
  flattenAnimatedNodeOffset extractAnimatedNodeOffset connectAnimatedNodeToView disconnectAnimatedNodeFromView
  connectAnimatedNodeToShadowNodeFamily restoreDefaultValues addAnimatedEventToView
  removeAnimatedEventFromView`.split(/\s+/);

const frameDuration = 1000 / 60;

/** The native driver of `Animated`: an animation takes its time and reports its end, also when it is stopped. */
export function animations(android: Android) {
  const started: Animation[] = [];
  const running = new Map<number, { animation: Animation; end: End }>();

  function finish(id: number, finished: boolean) {
    const { animation, end } = running.get(id) ?? {};
    running.delete(id);
    if (end) android.callBack(end, { finished, ...(finished && { value: animation?.toValue }) });
  }

  android.turboModule('NativeAnimatedModule', () => {
    running.clear();
    return {
      ...Object.fromEntries(graphMethods.map((name) => [name, () => {}])),
      queueAndExecuteBatchedOperations: undefined,
      startAnimatingNode(id: number, _node: number, animation: Animation, end: End) {
        started.push(animation);
        running.set(id, { animation, end });
        const { frames, iterations = 1 } = animation;
        const duration = (frames?.length ?? 20) * frameDuration * iterations;
        if (iterations !== -1) android.clock.after(duration, () => finish(id, true));
      },
      stopAnimation: (id: number) => finish(id, false),
    };
  });

  return { started };
}
