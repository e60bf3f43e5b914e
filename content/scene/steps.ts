import {
	type Component,
	type ComponentClass,
	type ComponentSpec,
	call,
	type MethodName,
	ref,
	refTo,
	use,
} from "../../engine";
import {
	ActiveNodeCallBack,
	type BaseCallBack,
	DelayCallBack,
	EventHandlerCallBack,
	type LevelBase,
	UnlessLostCallBack,
} from "../../game/scripts";

/** A step of a chain that a drop, a tap or a swipe starts. */
export type Step = ComponentSpec<BaseCallBack> & {
	/** What follows later than the next step, and the setting that names it. */
	readonly branch?: readonly [setting: string, steps: readonly Step[]];
};

/** Shows nodes of the scene, by their names. */
export function show(...names: string[]): Step {
	return use(ActiveNodeCallBack, { targetNodes: names.map((name) => ref(name)), activateNode: true });
}

/** Hides nodes of the scene, by their names. */
export function hide(...names: string[]): Step {
	return use(ActiveNodeCallBack, { targetNodes: names.map((name) => ref(name)), activateNode: false });
}

/** Calls a method of the level with what the chain carries, and a text. */
export function tell<C extends Component>(level: ComponentClass<C>, method: MethodName<C>, data = ""): Step {
	return use(EventHandlerCallBack, { universalCallback: call("", level, method, data) });
}

/** Goes on with other steps after so many seconds. */
export function later(delayTime: number, ...then: Step[]): Step {
	return { ...use(DelayCallBack, { delayTime }), branch: ["completionCallback", then] };
}

/** Ends the chain if its move has lost the level: the scene stays as it was. */
export function unlessLost<C extends LevelBase>(level: ComponentClass<C>): Step {
	return use(UnlessLostCallBack, { level: ref("", level) });
}

/** Links steps, so that each hands on to the next one. The first of the list begins the chain. */
export function chain(steps: readonly Step[]): ComponentSpec<BaseCallBack>[] {
	const linked: ComponentSpec<BaseCallBack>[] = [];
	for (const { type, settings, enabled, branch: [setting, following] = ["", []] } of [...steps].reverse()) {
		const branch = chain(following);
		const links: Record<string, unknown> = {};
		if (linked[0]) links.finishCallback = refTo(linked[0]);
		if (branch[0]) links[setting] = refTo(branch[0]);
		linked.unshift({ type, settings: { ...settings, ...links }, enabled }, ...branch);
	}
	return linked;
}
