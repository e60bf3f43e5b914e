import { at, type Markup } from "../../shapes";
import { lot } from "../../variety";
import type { Spot } from "../inFront";
import type { Site } from "../place";
import { screensOf, WIDTH } from "../sizes";
import { type HangingName, hangings } from "./hangings";
import { tonesOf } from "./tones";
import { barePart } from "./wallSpace";

/** Hung so that people would look at its middle. */
const EYES = 500;
/** They may be a little smaller or larger than they are drawn. */
const SIZES = { least: 0.78, most: 1.12 } as const;
/** Between what hangs side by side. */
const GAP = 14;
/** Where so many things hang on the wall, a player looks through them one by one: there are no others among them. */
const MANY = 6;
const HANGING = { from: 320, to: 700, width: 300 } as const;

/** What comes later to stay there; buttons and people come only for a while. */
const keepsItsPlace = ({ name, comesLater, width }: Spot) =>
	!comesLater || (!!name && width < HANGING.width && !/slot|pill|card|panel|tray/i.test(name));

const isFullOfThings = ({ inFront }: Site) =>
	inFront.filter(({ name, y, width }) => name && y > HANGING.from && y < HANGING.to && width < HANGING.width)
		.length >= MANY;

/**
 * What whoever lives or works in a room has on its wall, where the level has nothing and its furniture leaves room: at most
 * two things a screen, side by side.
 */
export function onWall(site: Site, kinds: readonly HangingName[], taken: readonly Spot[]): Markup {
	if (site.plain || isFullOfThings(site)) return "";
	const tones = tonesOf(site);
	const names = [...site.inFront, ...taken].map(({ name = "" }) => name.replace(/[A-Z]/g, " $&")).join(" ");
	const left = kinds
		.filter((kind) => !new RegExp(`\\b(${hangings[kind].unless})s?\\b`, "i").test(names))
		.sort((a, b) => lot(site.variety, 60 + kinds.indexOf(a)) - lot(site.variety, 60 + kinds.indexOf(b)));
	// Furniture on the wall is company enough for one.
	const most = taken.length > 1 ? 1 : 2;
	let body = "";
	for (const screen of screensOf(site.width)) {
		const middle = site.width / 2 + screen * WIDTH;
		const own = taken.map((one) => ({ ...one, x: one.x + middle - WIDTH / 2 }));
		const things = [...site.inFront.filter(keepsItsPlace), ...own];
		let first: Spot | undefined;
		for (let count = 0; count < most; count++) {
			const bare = barePart(middle, things, { width: 100, height: 120 });
			if (!bare) break;
			const fits = (kind: HangingName) =>
				Math.min(bare.width / hangings[kind].width, bare.height / hangings[kind].height, SIZES.most);
			// The first is the largest of those whose turn it is.
			const able = left.filter((kind) => fits(kind) >= SIZES.least);
			const kind = count
				? able[0]
				: able.slice(0, 3).sort((a, b) => hangings[b].width - hangings[a].width)[0];
			if (!kind) break;
			left.splice(left.indexOf(kind), 1);
			const { width, height, draw } = hangings[kind];
			const size = Math.round(fits(kind) * 50) / 50;
			const [wide, high] = [width * size, height * size];
			const room = bare.width - wide;
			const share = first ? (first.x < bare.x ? 0 : 1) : lot(site.variety, 59) < 0.5 ? 0.2 : 0.8;
			const aside = first ? Math.min(GAP, room) * (share ? -1 : 1) : 0;
			const x = Math.round(bare.x + room * share + aside);
			const y = Math.round(Math.max(bare.y, Math.min(EYES - high / 2, bare.y + bare.height - high)));
			body += at(x, y, draw(tones), size);
			first = { x: x + wide / 2, y: y + high / 2, width: wide, height: high };
			things.push(first);
		}
	}
	return body;
}
