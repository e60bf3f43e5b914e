import { cardWindow } from "../../content/kit/ui";
import type { CardView, LevelBundle } from "../../content/level";
import { bundles, engine, type Node, type Point, type Rect } from "../../engine";
import { chance } from "../../tests/support/chance";
import { Play } from "../../tests/support/play";
import { n, nextId } from "../stills/markup";
import { type Still, takeStill } from "../stills/still";
import { bestCrop } from "./crop";
import { facesIn } from "./faces";

/** What lies over a scene and isn't part of it: the panel, bubbles, trays and what stands in them. */
const OVER = new Set([
	"layer",
	"Mask",
	"duihua",
	"wordGC",
	"choose",
	"propScrollView",
	"Darg",
	"tokens",
	"more",
]);

/** What every phone shows. */
const SCREEN = { x: 0, y: 0, width: 750, height: 1334 };

/** Opens a level and shows the part of its scene that its card shows. */
export async function sceneOf(id: number): Promise<Still> {
	// What is left to chance is the same in each drawing.
	Math.random = chance(id);
	const play = await Play.open(id, false);
	const level = play.level.node;
	const { card = {} } = (await bundles.fetch(level.name)).content as LevelBundle;
	await play.wait(card.after ?? 0);
	const others = engine.scene.children[0].children.filter((node) => !node.holdsNode(level));
	for (const node of others) node.opacity = 0;
	clear(level, new Set([...OVER, ...(card.without ?? [])]));
	const still = { ...takeStill(), view: viewOf(level, card) };
	for (const node of others) node.opacity = 255;
	await play.close();
	return still;
}

function clear(node: Node, over: ReadonlySet<string>): void {
	if (over.has(node.name) || node.child("tray")) node.opacity = 0;
	else for (const child of node.children) clear(child, over);
}

function viewOf(level: Node, { at, width = SCREEN.width }: CardView): Rect {
	const found = at ? undefined : bestCrop(facesIn(level), SCREEN);
	if (found) return found;
	const { x, y }: Point = (level.find("mask/map") ?? level).toWorld({ x: at?.[0] ?? 0, y: at?.[1] ?? 0 });
	const height = (width * cardWindow.height) / cardWindow.width;
	return { x: x - width / 2, y: y - height / 2, width, height };
}

/** The card's window in device pixels, as large phones show it. */
export const PIXELS = { width: 456, height: 279 };

/** Faded things that lie farther than twice its size beside a document break the renderer down. */
const ROOM = 3000;

/** The SVG document that has the card in its upper left corner. */
export function documentOf(still: Still): string {
	return `<svg xmlns="http://www.w3.org/2000/svg" width="${ROOM}" height="${ROOM}">${inOrder(inWindow(still, PIXELS.width, PIXELS.height))}</svg>`;
}

/** What is seen of a scene in a card's window of that size. */
export function inWindow({ markup, view }: Still, width: number, height: number): string {
	const id = nextId();
	const round = (cardWindow.round * width) / cardWindow.width;
	const box = [view.x, -view.y - view.height, view.width, view.height].map(n).join(" ");
	const clip = `<clipPath id="${id}"><rect width="${width}" height="${height}" rx="${round}"/></clipPath>`;
	return `${clip}<g clip-path="url(#${id})"><svg width="${width}" height="${height}" viewBox="${box}">${markup}</svg></g>`;
}

/** Counts the ids anew, so that equal scenes have equal markup, whatever has been drawn before. */
function inOrder(markup: string): string {
	const places = new Map<string, number>();
	return markup.replace(/(id="|#)i(\d+)\b/g, (_, before, id) => {
		if (!places.has(id)) places.set(id, places.size);
		return `${before}i${places.get(id)}`;
	});
}
