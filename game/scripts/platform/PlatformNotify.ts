/** What the hosts' adapters tell, and what each notice carries. */
export interface Notices {
	/** The height of the shown banner in design units; 0: hidden. */
	BANNER_SHOW_HEIGHT: { height: number };
	NATIVE_AD_LOADED: null;
	/** False while a video plays. */
	BGM_SWITCH: boolean;
	/** False when a recording of the screen begins, true when it ends. */
	RECORDING_STATE: boolean;
	/** The game has come to the front. */
	ON_SHOW: null;
	ON_HIDE: null;
}

type Key = keyof Notices;

interface Observer {
	fun: (data: never) => void;
	target: unknown;
}

const observers = new Map<Key, Observer[]>();

/** Hands the adapters' notices to whoever wants to know. */
export const PlatformNotify = {
	/** Calls `fun` on `target` at each notice. */
	addObserver<K extends Key>(key: K, fun: (data: Notices[K]) => void, target: unknown): void {
		observers.set(key, [...(observers.get(key) ?? []), { fun, target }]);
	},

	/** Drops all that the target has registered for a notice. */
	removeObserver(key: Key, target: unknown): void {
		observers.set(
			key,
			(observers.get(key) ?? []).filter((one) => one.target !== target),
		);
	},

	postNotice<K extends Key>(key: K, data: Notices[K]): void {
		for (const { fun, target } of observers.get(key) ?? []) fun.call(target, data as never);
	},
};
