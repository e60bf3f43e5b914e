import { cardWindow } from "../../content/kit/ui";
import type { CardView, LevelBundle } from "../../content/level";
import { bundles, engine, holds, type Node, type Point, type Rect, Sprite } from "../../engine";
import { Play } from "../../tests/support/play";
import { type Still, takeStill } from "../stills/still";
import { bestCrop } from "./crop";
import { sightsIn } from "./sights";

/** What lies over a scene and isn't part of it, by the names of groups and labels: the panel, bubbles, counters. */
const OVER = "layer Mask duihua Countdown sliceCount".split(" ");
/** The same by its pictures, whose names no thing of a scene has; whatever lies in a tray goes with it. */
const INTERFACE = new Set(
	"tray pillButton roundButton panel toggle bubble subtitleStrip more pointingHand".split(" "),
);
/** By then most scenes have said what they are about, and whoever comes has come. In seconds. */
const MOMENT = 6;

/** What every phone shows. */
const SCREEN = { x: 0, y: 0, width: 750, height: 1334 };

/** Opens a level and shows the part of its scene that its card shows. */
export async function sceneOf(id: number): Promise<Still> {
	const play = await Play.open(id, false);
	const level = play.level.node;
	const { card = {} } = (await bundles.fetch(level.name)).content as LevelBundle;
	await play.wait(card.after ?? MOMENT);
	const others = engine.scene.children[0].children.filter((node) => !node.holdsNode(level));
	for (const node of others) node.opacity = 0;
	for (const one of level.descendants()) if (card.appears?.includes(one.name)) one.active = true;
	await play.wait(0);
	clear(level, new Set([...OVER, ...(card.without ?? [])]));
	const still = takeStill(viewOf(level, card));
	for (const node of others) node.opacity = 255;
	await play.close();
	return still;
}

function clear(node: Node, over: ReadonlySet<string>): void {
	const tray = node.child("tray")?.ownWorldBox();
	if (over.has(node.name) || INTERFACE.has(node.get(Sprite)?.picture?.name ?? "")) node.opacity = 0;
	else
		for (const child of node.children) {
			if (tray && holds(tray, child.toWorld())) child.opacity = 0;
			else clear(child, over);
		}
}

function viewOf(level: Node, { at, width = SCREEN.width }: CardView): Rect {
	const found = at ? undefined : bestCrop(sightsIn(level), SCREEN);
	if (found) return found;
	const { x, y }: Point = (level.find("mask/map") ?? level).toWorld({ x: at?.[0] ?? 0, y: at?.[1] ?? 0 });
	const height = (width * cardWindow.height) / cardWindow.width;
	return { x: x - width / 2, y: y - height / 2, width, height };
}
