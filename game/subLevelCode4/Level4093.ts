import type { Node } from "../../engine";
import { BY, does, type ItemTableEntry, itemTable, reminding, right } from "../scripts/frames/give/itemTable";
import { nameOf } from "../scripts/frames/give/OfferFrame";
import { SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import {
	type Cue,
	type Cues,
	hide,
	loop,
	meanwhile,
	moveTo,
	now,
	once,
	say,
	show,
	swap,
	turn,
} from "../scripts/frames/shared/cues";

type Side = "zuo" | "you";
const PLANTS = { zuo: "luobo", you: "wandou" } as const;
/** So much care makes the plants ripe. */
const CARE = 8;

/** A carrot and five peas grow strong before the rabbits come. */
export class Level4093 extends SpotTableFrame {
	protected override intro = [];
	/** The troughs are for what feeds them. */
	override readonly refusals = { "shui>siliao_zuo1": 30, "shui>siliao_you1": 31 };
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		wuyun: does(...this.clearsUp),
		taiyang: right(11, undefined, {
			answerId: 1,
			// A part of it looks out from behind the cloud.
			begins: [
				meanwhile(...this.clearsUp),
				moveTo("taiyang", 0.5, { scale: 1.35 }),
				turn("shouji"),
				this.ripe,
			],
		}),
		...this.care("siliao", "zuo", 2, 22),
		...this.care("di", "zuo", 4, 24),
		...this.care("langan", "zuo", 5, 25),
		...this.care("langan", "you", 6, 26),
		...this.care("siliao", "you", 7, 27),
		...this.care("di", "you", 9, 29),
		...this.feed("zuo", 3, 23, 12),
		...this.feed("you", 8, 28, 13),
		jinhua1: this.evolve("luobo", 5, 9, "jinhua2"),
		jinhua2: this.evolve("wandou", 6, 4, "jinhua1"),
	});
	/** The tray still offers more of the same by then. */
	protected override follows = [
		reminding(
			9,
			now(() => (this.isReady ? [say(15)] : [])),
		),
	];
	protected override closing = [
		hide("looming"),
		loop("luobo", "win"),
		loop("wandou", "win"),
		show("tuzi", "tuzi2", "tuzi3"),
		meanwhile(once("tuzi2", "come"), loop("tuzi2", "idle")),
		meanwhile(once("tuzi3", "come"), loop("tuzi3", "idle")),
		once("tuzi", "come"),
		loop("tuzi", "idle"),
		say(14),
	];

	/** What is put on a plant, or on its earth, goes where it belongs. */
	protected override rowOf(key: string, taker: Node | null, data = ""): string {
		const name = nameOf(taker);
		const side = (["zuo", "you"] as const).find(
			(one) => name === PLANTS[one] || new RegExp(`^(di|siliao)_${one}`).test(name),
		);
		if (!side) return super.rowOf(key, taker, data);
		const fed = `${key}${BY}${PLANTS[side]}`;
		if (this.config[fed]) return fed;
		const row = `${key}${BY}${key}_${side}`;
		return this.given.has(`${row}1`) ? `${row}2` : `${row}1`;
	}

	private get clearsUp(): Cues {
		return [moveTo("wuyun", 0.7, { opacity: 0, scale: 1.4 }), hide("wuyun")];
	}

	/** The buttons come when the sun shines on plants that have had enough care. */
	private get ripe(): Cue {
		return now(() => {
			const care = [...this.given].filter((row) => row.includes(BY)).length;
			const buttons = ["jinhua1", "jinhua2"].filter((name) => !this.given.has(name));
			return this.given.has("taiyang") && care >= CARE ? [show(...buttons)] : [];
		});
	}

	/** A spot that can be improved twice; the first time is an answer. */
	private care(tool: string, side: Side, answerId: number, line: number): Record<string, ItemTableEntry> {
		const spot = `${tool}_${side}`;
		const step = (stage: number, speakId: number, answer: number) =>
			right(speakId, undefined, {
				answerId: answer,
				stays: true,
				begins: [swap(`${spot}${stage}`, `${spot}${stage + 1}`), this.ripe],
			});
		return {
			[`${tool}>${spot}1`]: step(1, line, answerId),
			[`${tool}>${spot}2`]: step(2, side === "zuo" ? 1 : 2, 0),
		};
	}

	/** Water, and music: the plant grows with each, and the first of them is an answer. */
	private feed(side: Side, answerId: number, line: number, song: number): Record<string, ItemTableEntry> {
		const plant = PLANTS[side];
		const [water, music] = [`shui>${plant}`, `yinyue>${plant}`];
		const grows = now(() => [
			loop(plant, this.given.has(water) && this.given.has(music) ? "idle3" : "idle2"),
		]);
		return {
			[water]: right(line, undefined, { answerId, either: true, stays: true, begins: [grows, this.ripe] }),
			[music]: right(song, undefined, { answerId, either: true, stays: true, begins: [grows, this.ripe] }),
		};
	}

	/** What can be answered in two ways counts once, and the other way is open all the same. */
	override getAnswerId(row: string, taker: Node | null = null): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row, taker);
		return entry?.either && this.isFound(entry.answerId ?? 0) ? { ...entry, answerId: 0 } : entry;
	}

	/** Water and music stay until both plants have had them. */
	protected override usedUp(key: string): Cues {
		const plants = Object.values(PLANTS).map((plant) => key + BY + plant);
		return plants.some((row) => row in this.config && !this.given.has(row)) ? [] : super.usedUp(key);
	}

	/** The first button is an answer, and the second one decides. */
	protected override allRight(): boolean {
		return super.allRight() && this.given.has("jinhua1") && this.given.has("jinhua2");
	}

	private get isReady(): boolean {
		return [1, 2, 3, 4, 5, 6, 7, 8, 9].every((id) => this.isFound(id));
	}

	private evolve(plant: string, proud: number, sad: number, other: string): ItemTableEntry {
		const name = plant === "luobo" ? "jinhua1" : "jinhua2";
		return right(undefined, undefined, {
			answerId: 10,
			either: true,
			spineName: plant,
			safeWhile: () => this.isReady || !this.given.has(other),
			begins: [
				hide(name),
				now(() => (this.isReady ? [loop(plant, "win"), say(proud)] : [loop(plant, "lose"), say(sad)])),
			],
		});
	}
}
