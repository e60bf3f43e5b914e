import {
	type Component,
	type ComponentClass,
	call,
	type MethodName,
	type Picture,
	refTo,
	type Settings,
} from "../../engine";
import {
	Click,
	Collision,
	Drag,
	DragOrClick,
	LongPressClick,
	TouchInputHandler,
	Triggers,
} from "../../game/scripts";
import { type IconName, icon } from "../kit/icons";
import { silentThing } from "./refusals";
import { chain, type Step } from "./steps";
import { hittable, type Thing, thing } from "./thing";

/** How an item can be dragged. */
export interface DragSettings {
	drag?: Settings<Drag>;
	drop?: Settings<Collision>;
}

/** Makes a thing an item that can be dragged onto the targets of its key. */
export function draggable<T extends Thing>(thing: T, key: string, { drag, drop }: DragSettings = {}): T {
	return hittable(thing)
		.with(Drag, drag)
		.with(Collision, { brushType: key, BoundingBox: true, OnlyOneCollisionIsDetected: true, ...drop });
}

/** An item named like its key, which goes when a target has accepted it: an icon of the set, or a picture. */
export function item(key: string, look: IconName | Picture, drag?: Settings<Drag>): Thing {
	const picture = typeof look === "string" ? icon(look, 92) : look;
	return draggable(thing(key, picture), key, { drag: { isSuccessHide: true, ...drag } });
}

/** Lets an item tell the level when it is picked up (text "0") and let go ("1"), and when somebody has taken it. */
export function tells<C extends Component>(
	level: ComponentClass<C>,
	held: MethodName<C>,
	taken?: MethodName<C>,
): Settings<Drag> {
	return {
		onTouchStartCallback: call("", level, held, "0"),
		onTouchEndCallback: call("", level, held, "1"),
		...(taken ? { onSuccessCallback: call("", level, taken) } : {}),
	};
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
		.with(Triggers, {
			brushType: key,
			callBack: chained[0] ? refTo(chained[0]) : null,
			refusals: silentThing,
			...settings,
		})
		.carrying(...chained);
}

/** Makes a thing that can be tapped: the level's method gets the touch and the text. */
export function taps<T extends Thing, C extends Component>(
	thing: T,
	level: ComponentClass<C>,
	method: MethodName<C>,
	data = "",
	settings: Settings<Click> = {},
): T {
	return thing.with(Click, { onTouchEndCallback: call("", level, method, data), ...settings });
}

/** Makes a thing that the finger must hold for a second: the level's method gets the text. */
export function held<T extends Thing, C extends Component>(
	thing: T,
	level: ComponentClass<C>,
	method: MethodName<C>,
	data: string,
): T {
	return thing.with(LongPressClick, { time: 1, onTouchStartCallback: call("", level, method, data) });
}

/** Makes a thing that can be tapped: a tap runs its steps. */
export function tapRuns<T extends Thing>(
	thing: T,
	steps: readonly Step[],
	settings: Settings<Click> = {},
): T {
	const chained = chain(steps);
	const onTouchEndCallback = call(thing, chained[0].type, "Receive");
	return thing.with(Click, { onTouchEndCallback, ...settings }).carrying(...chained);
}

/** The ways in which a thing can be swiped, with the steps that each begins. */
export type Swipes = Partial<Record<"up" | "down" | "left" | "right", readonly Step[]>>;

const WAYS = {
	up: "upCallback",
	down: "downMoveCallback",
	left: "leftEndCallback",
	right: "rightEndCallback",
} as const;

/** Makes a thing that can be swiped one way, or several: the level's method gets it. */
export function swiped<T extends Thing, C extends Component>(
	thing: T,
	ways: keyof typeof WAYS | readonly (keyof typeof WAYS)[],
	level: ComponentClass<C>,
	method: MethodName<C>,
	settings: Settings<TouchInputHandler> = {},
): T {
	const handlers = [ways].flat().map((way) => [`${WAYS[way]}Other`, call("", level, method)]);
	return thing.with(TouchInputHandler, { ...settings, ...Object.fromEntries(handlers) });
}

const GESTURES: readonly ComponentClass[] = [Click, Drag, TouchInputHandler];

/** Whether a finger can do something with a thing already. */
export const isTouched = ({ components }: Thing): boolean =>
	components.some(({ type }) => GESTURES.includes(type));

/** Makes a thing that can be swiped. */
export function swipes<T extends Thing>(
	thing: T,
	ways: Swipes,
	settings: Settings<TouchInputHandler> = {},
): T {
	const chains = Object.entries(ways).map(
		([way, steps]) => [way as keyof typeof WAYS, chain(steps)] as const,
	);
	const first = Object.fromEntries(chains.map(([way, steps]) => [WAYS[way], refTo(steps[0])]));
	return thing
		.with(TouchInputHandler, { ...settings, ...first } as Settings<TouchInputHandler>)
		.carrying(...chains.flatMap(([, steps]) => steps));
}
