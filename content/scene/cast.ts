import { type NodeSpec, ref, Skeleton, type SkeletonData } from "../../engine";
import { TallCast } from "../../game/scripts/toolkit/TallCast";
import { TallRoom } from "../../game/scripts/toolkit/TallRoom";
import { isSomebody } from "../../game/scripts/toolkit/whatMatters";
import { isCarpet, isControl } from "./groundShadows";
import { Thing } from "./thing";

/** Whoever stands higher up stands far behind, or on something. */
const FRONT = -120;
/** What lies over somebody, or right above his head, is his: so much of his height it is away from his middle, and above it. */
const [ASIDE, FROM, ABOVE] = [0.27, 0.06, 1.3];
/** … unless it is so many times higher or wider than he is: furniture, and what hangs there. */
const [HIGH, WIDE] = [1.25, 0.9];
/** Whoever is in something, like a block of ice, isn't much higher. */
const IN = 0.7;
/** A table, a counter; so little above its edge something still stands on it. */
const [BROAD, SLACK] = [260, 20];
/** So many fill a picture as they are. */
const CROWD = 5;

const highOf = ({ height = 0, scaleY = 1 }: NodeSpec) => height * Math.abs(scaleY);
const lives = ({ components = [] }: NodeSpec) =>
	components.some(({ type, settings }) => type === Skeleton && isSomebody(settings.data as SkeletonData));
const hasRoom = ({ components = [] }: NodeSpec) => components.some(({ type }) => type === TallRoom);

/** Lets the people of a scene be larger where the screen is taller, with all that they have on them. */
export function tallCast(things: readonly NodeSpec[]): Thing[] {
	if (things.some((one) => hasRoom(one) && lives(one))) return [];
	const people = things.filter(
		(one) => one instanceof Thing && lives(one) && (one.y ?? 0) < FRONT,
	) as Thing[];
	if (!people.length || things.filter((one) => lives(one) && (one.active ?? true)).length > CROWD) return [];
	for (const [i, one] of things.entries()) {
		if (!(one instanceof Thing) || lives(one) || hasRoom(one) || isControl(one) || isCarpet(one)) continue;
		if (!one.width || one.children.some(({ name }) => name === "tray")) continue;
		const place = things.slice(0, i).findLastIndex((who) => people.includes(who as Thing) && isOn(one, who));
		const owner = things[place];
		if (owner && !things.slice(place + 1, i).some((other) => bears(other, one)))
			one.with(TallRoom, { owner: ref(owner, TallRoom) });
	}
	for (const one of people) one.with(TallRoom, { isWhole: true });
	return [new Thing("cast").with(TallCast, { people: people.map((one) => ref(one, TallRoom)) })];
}

/** Whether a thing stands on a piece of furniture, or lies before it. */
function bears(other: NodeSpec, one: NodeSpec): boolean {
	const { x = 0, y = 0, width = 0, scaleX = 1, anchorY = 0.5 } = other;
	const [wide, high] = [width * Math.abs(scaleX), highOf(other)];
	const foot = (one.y ?? 0) - (one.anchorY ?? 0.5) * highOf(one);
	const low = y - anchorY * high;
	return wide > BROAD && Math.abs((one.x ?? 0) - x) < wide / 2 && foot > low && foot < low + high + SLACK;
}

function isOn(one: NodeSpec, who: NodeSpec): boolean {
	const [high, tall] = [highOf(one), highOf(who)];
	const aside = Math.abs((one.x ?? 0) - (who.x ?? 0)) / tall;
	const up = ((one.y ?? 0) + (0.5 - (one.anchorY ?? 0.5)) * high - (who.y ?? 0)) / tall;
	const wide = (one.width ?? 0) * Math.abs(one.scaleX ?? 1);
	// What stands nearer than his feet stands before him, unless he is in it.
	if (high < IN * tall && (one.y ?? 0) - (one.anchorY ?? 0.5) * high < (who.y ?? 0) - SLACK) return false;
	return high < HIGH * tall && wide < WIDE * tall && aside < ASIDE && up > FROM && up < ABOVE;
}
