import { type NodeSpec, type Picture, Skeleton, type SkeletonData } from "../../engine";
import { SceneLight } from "../../game/scripts/toolkit/SceneLight";
import { airOf } from "../kit/places/place";
import { shineOf } from "../kit/shining";
import { group, type Thing } from "./thing";
import { white } from "./veil";

/** What is as wide belongs to the place: a hillside, a wall. */
const WIDE = 640;

/** The light of a scene's place, which falls on all that is in it. */
const sceneLight = (place: Picture | null): Thing =>
	group("light").with(SceneLight, { airOf, shineOf, veil: white, place });

/** Whether somebody stands there from the start. */
const isSomebody = ({ components = [], active = true }: NodeSpec): boolean =>
	active &&
	components.some(
		({ type, settings }) =>
			type === Skeleton &&
			!!(settings.data as SkeletonData | undefined)?.slots.some(({ name }) => name === "shadow"),
	);

/**
 * Puts the light of a scene behind its things, but before the large ones at the back: lamps are seen to shine on those.
 * Where they stand in a group of their own, `place` says what is behind them.
 */
export function withLight(things: readonly NodeSpec[], place: Picture | null = null): NodeSpec[] {
	const back = things.slice(0, Math.max(0, things.findIndex(isSomebody)));
	const ground = back.findLastIndex(({ width = 0, scaleX = 1 }) => width * Math.abs(scaleX) >= WIDE) + 1;
	return [...things.slice(0, ground), sceneLight(place), ...things.slice(ground)];
}
