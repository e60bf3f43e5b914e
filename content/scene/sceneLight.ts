import { type NodeSpec, type Picture, Skeleton, type SkeletonData, Sprite } from "../../engine";
import { SceneLight } from "../../game/scripts/toolkit/SceneLight";
import { airOf } from "../kit/places/place";
import { group, type Thing } from "./thing";
import { white } from "./veil";

/** What is as wide belongs to the place: a hillside, a wall. */
const WIDE = 640;

/** The light of a scene's place, which falls on all that is in it. */
const sceneLight = (place: Picture | null): Thing =>
	group("light").with(SceneLight, { airOf, veil: white, place });

/** Whether it gives light itself, like a wide screen. */
const shines = ({ components = [] }: NodeSpec): boolean =>
	components.some(({ type, settings }) => {
		const picture = type === Sprite && (settings.picture as Picture | undefined);
		return !!picture && !!picture.is?.shines;
	});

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
	const isGround = (one: NodeSpec) => (one.width ?? 0) * Math.abs(one.scaleX ?? 1) >= WIDE && !shines(one);
	const ground = back.findLastIndex(isGround) + 1;
	return [...things.slice(0, ground), sceneLight(place), ...things.slice(ground)];
}
