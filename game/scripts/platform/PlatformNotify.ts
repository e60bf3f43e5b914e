/** What the hosts' adapters tell, and what each notice carries. */
export interface Notices {
	/** The height of the shown banner in design units; 0: hidden. */
	BANNER_SHOW_HEIGHT: { height: number };
	NATIVE_AD_LOADED: null;
	/** The player has closed a banner that the game draws itself. */
	NATIVE_BANNER_CLOSE_BY_USER: null;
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
	BANNER_SHOW_HEIGHT: "BANNER_SHOW_HEIGHT",
	NATIVE_AD_LOADED: "NATIVE_AD_LOADED",
	NATIVE_BANNER_CLOSE_BY_USER: "NATIVE_BANNER_CLOSE_BY_USER",
	BGM_SWITCH: "BGM_SWITCH",
	RECORDING_STATE: "RECORDING_STATE",
	ON_SHOW: "ON_SHOW",
	ON_HIED: "ON_HIDE",

	/** Calls `fun` on `target` at each notice. */
	addObserver<K extends Key>(key: K, fun: (data: Notices[K]) => void, target: unknown): void {
		assert(key, "key  cant be null");
		assert(fun, "fun  cant be null");
		assert(target, "target  cant be null");
		observers.set(key, [...(observers.get(key) ?? []), { fun, target }]);
	},

	/** Drops all that the target has registered for a notice. */
	removeObserver(key: Key, target: unknown): void {
		assert(target, "target must not be null");
		observers.set(
			key,
			(observers.get(key) ?? []).filter((one) => one.target !== target),
		);
	},

	postNotice<K extends Key>(key: K, data: Notices[K]): void {
		for (const { fun, target } of observers.get(key) ?? []) fun.call(target, data as never);
	},
} as const;

/** Whoever registers nothing would break the notice for all others. */
function assert(value: unknown, message: string): void {
	if (value === null || value === undefined) throw new Error(message);
}
