import { type Component, type ComponentClass, call, type MethodName, refTo, type Settings } from "../../engine";
import {
	Click,
	Collision,
	Drag,
	DragOrClick,
	TouchInputHandler,
	Triggers,
} from "../../game/scripts";
import { chain, type Step } from "./steps";
import type { Thing } from "./thing";

/** How an item can be dragged. */
export interface DragSettings {
	drag?: Settings<Drag>;
	drop?: Settings<Collision>;
}

/** Makes a thing an item that can be dragged onto the targets of its key. */
export function draggable<T extends Thing>(thing: T, key: string, { drag, drop }: DragSettings = {}): T {
	return thing.with(Drag, drag).with(Collision, { brushType: key, BoundingBox: true, ...drop });
}

/** Makes a thing that is dragged, or tapped: a tap runs its steps. */
export function dragOrTap<T extends Thing>(thing: T, key: string, steps: readonly Step[]): T {
	const chained = chain(steps);
	return thing
		.with(DragOrClick, { clickBack: refTo(chained[0]) })
		.with(Collision, { brushType: key, BoundingBox: true })
		.carrying(...chained);
}

/** Makes a thing accept the items of a key, once unless told otherwise; an accepted drop runs the steps. */
export function accepts<T extends Thing>(
	thing: T,
	key: string,
	steps: readonly Step[] = [],
	settings: Settings<Triggers> = {},
): T {
	const chained = chain(steps);
	return thing
		.with(Triggers, { brushType: key, callBack: chained[0] ? refTo(chained[0]) : null, ...settings })
		.carrying(...chained);
}

/** Makes a thing that can be tapped: the level's method gets the touch and the text. */
export function taps<T extends Thing, C extends Component>(
	thing: T,
	level: ComponentClass<C>,
	method: MethodName<C>,
	data = "",
): T {
	return thing.with(Click, { onTouchEndCallback: call("", level, method, data) });
}

/** The ways in which a thing can be swiped, with the steps that each begins. */
export type Swipes = Partial<Record<"up" | "down" | "left" | "right", readonly Step[]>>;

const WAYS = {
	up: "upCallback",
	down: "downMoveCallback",
	left: "leftEndCallback",
	right: "rightEndCallback",
} as const;

/** Makes a thing that can be swiped. */
export function swipes<T extends Thing>(thing: T, ways: Swipes, settings: Settings<TouchInputHandler> = {}): T {
	const chains = Object.entries(ways).map(([way, steps]) => [way as keyof typeof WAYS, chain(steps)] as const);
	const first = Object.fromEntries(chains.map(([way, steps]) => [WAYS[way], refTo(steps[0])]));
	return thing
		.with(TouchInputHandler, { ...settings, ...first } as Settings<TouchInputHandler>)
		.carrying(...chains.flatMap(([, steps]) => steps));
}

