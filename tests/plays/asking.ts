import { expect, vi } from "vitest";
import { clipByRule } from "../../content/start/sounds";
import { bundles, Component, Label } from "../../engine";
import { GameApp, type SpeakLine } from "../../game/scripts";
import { Play } from "../support/play";
import { idleSayings } from "./sayings";

type EventName = Parameters<typeof GameApp.eventManager.on>[0];

/** The hint styles whose hints the level gives itself. */
const WITHOUT_ROWS = ["D", "F"];

/** How many finds a title asks for. Slices are cut, and nobody counts them in the panel. */
const ASKED = /(?:找|数齐|[挑圈揪]出|改对)\D*(\d+)|点出(\d+)(?![\d片])/;

/** What a level's script will look up in its scene, and wouldn't find: also where no play comes along. */
async function missing(play: Play, heard: readonly EventName[]): Promise<string[]> {
	const { level } = play;
	const { tipType, configId, title } = level.levelConfig;
	const rows = level.layerScript?.tipArray ?? [];
	const total = level.layerScript?.totalCount ?? 0;
	const faults: string[] = [];
	const [, asked] = ASKED.exec(title)?.filter(Boolean) ?? [];
	if (asked && Number(asked) !== total) faults.push(`the title asks for ${asked}, but there are ${total}`);
	if (!WITHOUT_ROWS.includes(tipType)) {
		if (!rows.some((row) => Number(row.isRight) === 1)) faults.push(`hint style ${tipType} has no hints`);
		if (total && total !== rows.filter((row) => Number(row.isRight) === 1).length)
			faults.push(`${rows.length} hints, but ${total} to do`);
	} else if (tipType === "D" && level.layerScript?.tipAdNode.inPlay) {
		if (!heard.includes("ShowDTips")) faults.push("nobody answers the hint button");
	}
	const bubbles = new Set(
		level.node
			.descendants()
			.filter((node) => node.children.some((child) => child.get(Label)))
			.map((node) => node.name),
	);
	const bundle = await bundles.fetch(`Level${configId}`);
	const lines = ((await bundle.fetch("tables", "taiciConfig").catch(() => [])) ?? []) as SpeakLine[];
	for (const { id, role, duihua, sound } of lines) {
		if (duihua && role && !bubbles.has(role)) faults.push(`line ${id} has no bubble "${role}"`);
		if (sound && !clipByRule(sound)) faults.push(`line ${id} has no clip "${sound}"`);
	}
	return [...faults, ...idleSayings(level, new Set(lines.map(({ id }) => Number(id))))];
}

/** Who listens to an event. */
const listeners = (name: EventName) =>
	[...(GameApp.eventManager["events"].get(name) ?? [])].map(({ owner }) => owner);

/**
 * Opens a level, and fails when its script asks for what isn't there. When it closes, it has to take its listeners along, and
 * nobody else's.
 */
export async function findsAll(id: number): Promise<void> {
	const listening = vi.spyOn(GameApp.eventManager, "on");
	const play = await Play.open(id);
	const heard = [...new Set(listening.mock.calls.map(([event]) => event))];
	listening.mockRestore();
	const other = {};
	for (const name of heard) GameApp.eventManager.on(name, () => {}, other);
	try {
		expect(await missing(play, heard)).toEqual([]);
	} finally {
		await play.close();
	}
	const isGone = (owner: unknown) => owner instanceof Component && !owner.valid;
	expect(
		heard.filter((name) => listeners(name).some(isGone)),
		"still heard by what has gone",
	).toEqual([]);
	expect(
		heard.filter((name) => !listeners(name).includes(other)),
		"no longer heard by others",
	).toEqual([]);
	GameApp.eventManager.forget(other);
}
