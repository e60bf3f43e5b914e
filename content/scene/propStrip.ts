import {
	Align,
	Blocker,
	Label,
	Layout,
	Mask,
	type NodeSpec,
	type Picture,
	ref,
	ScrollView,
	Sprite,
} from "../../engine";
import { trayPlace, ui } from "../kit/ui";
import { drawerTray } from "./drawer";
import { group, Thing, thing } from "./thing";

/** From the lower edge of the screen to the strip of collected items: it lies above the panel's lower bar. */
const STRIP_BOTTOM = 138;
/** What of the picture above the strip can be seen on every phone: what is to be found belongs here. */
export const ABOVE_STRIP = { top: 540, bottom: -378 } as const;

const WIDTH = 710;
const SLOT = 124;
/** What scrolls stays clear of the tray's round corners. */
const INSET = 18;
/** The strip shows what rises so far out of a slot: a hop. */
const RISES = 60;

/** The strip of collected items, with the template of its slots; or two strips, one above the other. */
export function propStrip(strips: 1 | 2 = 1): NodeSpec[] {
	const template = thing("prop", trayPlace(SLOT))
		.holding(
			new Thing("icon").size(80, 80).at(0, 14).with(Sprite, { fixedSize: true }),
			new Thing("name")
				.size(SLOT - 8, 32)
				.at(0, -42)
				.tinted(ui.text)
				.with(Label, { size: 28, shrink: true }),
		)
		.hidden();
	// The lower one stands before the upper one.
	return [...Array.from({ length: strips }, (_, i) => strip(strips - 1 - i)), template];
}

function strip(place: number): Thing {
	const list = new Thing("propList")
		.anchor(0, 0.5)
		.size(WIDTH - 2 * INSET, SLOT)
		.at(INSET - WIDTH / 2, 0)
		.with(Layout, { kind: "row", spacingX: 8, paddingLeft: 4, paddingRight: 4, grow: true });
	const view = group("view", list)
		.size(WIDTH - 2 * INSET, SLOT + RISES)
		.anchor(0.5, SLOT / 2 / (SLOT + RISES))
		.at(0, 3)
		.with(Mask);
	return drawerTray(place ? `propScrollView${place + 1}` : "propScrollView", WIDTH, SLOT + 24)
		.with(Align, { bottom: STRIP_BOTTOM + place * (SLOT + 30) })
		.with(Blocker)
		.holding(view)
		.with(ScrollView, { content: ref(list), horizontal: true, vertical: false })
		.hidden();
}

/** Something that the strip collects. */
export interface Item {
	/** What stands under it: up to four characters are easy to read. */
	readonly name: string;
	readonly picture: Picture;
	/** The line that is said when it has been found. */
	readonly line?: number | string;
}

/**
 * The table and the pictures of what a level's strip collects, in the order of the spots; `icons` is the path that the
 * level's script asks for. Spread it into the level's content.
 */
export function collected(items: readonly Item[], icons = "props/") {
	return {
		tables: { propConfig: items.map(({ name, line }) => (line ? { name, taici: `${line}` } : { name })) },
		pictures: Object.fromEntries(items.map(({ picture }, i) => [`${icons}${i + 1}`, picture])),
	};
}
