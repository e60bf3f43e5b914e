import { holds, type Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, reminding, right } from "../scripts/frames/give/itemTable";
import {
	type Cue,
	either,
	hear,
	hide,
	inTheDark,
	loop,
	meanwhile,
	moveTo,
	now,
	say,
	show,
	sound,
	wait,
} from "../scripts/frames/shared/cues";
import type { Drop } from "../scripts/toolkit/LevelAnswers";

/** What the young woman brings, and whom or what it makes new. */
const GIFTS = [
	"yeye",
	"nai",
	"qiang",
	"deng",
	"dianshi",
	"hua",
	"wan",
	"feng",
	"chuang",
	"lu",
	"zhuozi",
	"gou",
] as const;
/** What is too large to carry: they buy it with the money that she brings. */
const BOUGHT: readonly string[] = ["dianshi", "feng", "lu"];
const COINS = [1, 2, 3, 4, 5] as const;
/** What else the two could do with a coin, what is said then, and which answer it is: the money counts there as any other. */
const TEMPTING = [
	["shaoji", 8, 0],
	["yeye", 32, 4],
	["nai", 33, 5],
	["dianshi", 44, 8],
	["feng", 45, 11],
] as const;
/** Seconds between two knocks. */
const KNOCKS = 5;

/** An old couple has five coins left, and a hungry girl knocks. Years later somebody knocks again. */
export class Level4275 extends ItemTableFrame {
	protected override waits = false;
	protected override keeps = true;
	private coins = 0;
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		door: does(loop("door", "idle2"), show("girl"), say(2)),
		...Object.fromEntries(COINS.flatMap((coin) => this.coin(`qian${coin}`))),
		zhong: right(undefined, undefined, {
			answerId: 2,
			// Time takes the girl away: she must have had all of them.
			needs: ["door", ...COINS.map((coin) => `qian${coin}>girl`)],
			notYet: [34, 10],
			before: [
				loop("shizhong", "4275_9"),
				inTheDark(
					hide("girl"),
					loop("door", "idle"),
					// There is nothing on it any more: it makes room.
					moveTo("zhuozi", 0, { x: -60, y: -336, scale: 0.8 }),
					// The gifts would lie over it.
					moveTo("lu", 0, { x: -300, y: -306, scale: 0.95 }),
				),
				loop("shizhong", "idle"),
				say(11),
			],
			waits: true,
		}),
		men1: right([12, 13], undefined, {
			answerId: 3,
			appears: ["zhong"],
			before: [
				sound("door"),
				hide("men1"),
				loop("door", "idle2"),
				show("nv1"),
				loop("nai", "moved"),
				hear(41),
			],
			after: [loop("nv1", "dances")],
			waits: true,
		}),
		...Object.fromEntries(
			GIFTS.map((spineName, i) => [
				this.bringerOf(spineName),
				right(20 + i, "idle2", {
					spineName,
					answerId: 4 + i,
					appears: ["men1"],
					stays: BOUGHT.includes(spineName),
					// Her hands must be warm to hold it.
					...(spineName === "gou" ? { needs: [this.bringerOf("nai")], notYet: 42 } : {}),
					// A coin may have paid for it.
					either: i < 2 || BOUGHT.includes(spineName),
					...(i < 2 ? { skin: "warm" } : {}),
				}),
			]),
		),
	});
	/** Only time helps now, and it can be heard. */
	protected override follows = [
		reminding(
			COINS.map((coin) => `qian${coin}>girl`),
			either(() => !this.given.has("zhong"), [loop("shizhong", "ticks"), meanwhile(say(43))]),
		),
	];
	protected override intro = [wait(1.5), sound("knock"), meanwhile(say(1))];
	override readonly refusals = {
		nv1: 35,
		yeye: 36,
		nai: 37,
		"yeye2>nai": 38,
		"nai2>yeye": 39,
		...Object.fromEntries(COINS.map((coin) => [`qian${coin}>`, 47])),
	};
	protected override closing = [
		loop("nv1", "4275_20"),
		moveTo("zhuozi", 0.6, { x: -70, y: -512, scale: 1 }),
		moveTo("lu", 0.6, { x: 288, y: -478, scale: 1 }),
		say(14, 15),
		hide("shaoji"),
		loop("yeye", "4275_21"),
		say(16),
	];
	protected override loss = [say(17), loop("girl", "4275_8"), say(9)];

	protected override opening(): void {
		super.opening();
		this.every(KNOCKS, () => this.isHeard());
	}

	/** Whoever stands at the door knocks until it is opened, and the wind blows until the window has a pane. */
	private isHeard(): void {
		if (this.isDecided) return;
		const { given } = this;
		const knocks = !given.has("door") || (given.has("zhong") && !given.has("men1"));
		this.perform([
			...(knocks ? [sound("knock")] : []),
			...(this.isFound(4 + GIFTS.indexOf("feng")) ? [] : [hear(40)]),
		]);
	}

	/** The row that makes somebody or something new. */
	private bringerOf(what: string): string {
		return BOUGHT.includes(what) ? `qianbao>${what}` : `${what}2`;
	}

	/** Whether a coin is spent on themselves. */
	override ruins(row: string): boolean {
		return /^qian\d/.test(row) && !row.endsWith("girl");
	}

	/** No coin is spent on themselves that has only fallen beside the girl. */
	override outcomeOf(key: string, target: Node): "safe" | "lost" {
		return this.ruins(this.rowOf(key, target)) ? "lost" : super.outcomeOf(key, target);
	}

	/** The coins lie in their laps: one that is let go among the others is still there, and not spent. */
	override takes(key: string, target: Node | null, data = ""): boolean {
		const coin = this.ruins(this.rowOf(key, target)) && this.thing(this.pathOf(key));
		return !(coin && this.isInLaps(coin)) && super.takes(key, target, data);
	}

	protected override notTaken(drop: Drop): void {
		if (!this.isInLaps(drop.item)) super.notTaken(drop);
	}

	private isInLaps(coin: Node): boolean {
		const laps = this.thing("laps");
		return !!laps && !this.given.has("zhong") && holds(laps.worldBox(), coin.toWorld());
	}

	private get isLastCoin(): boolean {
		return [...this.given].filter((row) => /^qian\d/.test(row)).length === COINS.length - 1;
	}

	/** She goes on her way: whoever looks at the clock now does so because it has become quiet. */
	private get goodbye(): Cue {
		return either(
			() => !this.given.has("zhong") && !this.isDecided,
			[hide("girl"), sound("door"), loop("door", "idle")],
		);
	}

	/** One of the five coins: for the girl, or for themselves. When the last is spent, she must have had them all. */
	private coin(key: string): [string, ItemTableEntry][] {
		const thanks = now(() => [say(3 + this.coins++), ...(this.coins === COINS.length ? [this.goodbye] : [])]);
		return [
			[
				`${key}>girl`,
				{
					answerId: 1,
					spineName: "girl",
					spineAnim: "takes",
					needs: ["door"],
					safeWhile: () => !this.isLastCoin || !this.isSpoilt,
					early: [],
					after: [thanks],
				},
			],
			...TEMPTING.map(([what, line, answerId]): [string, ItemTableEntry] => [
				`${key}>${what}`,
				right(line, BOUGHT.includes(what) ? "idle2" : undefined, {
					answerId,
					either: true,
					when: () => !answerId || !this.isFound(answerId),
					needs: ["door"],
					notYet: 34,
					safeWhile: () => !this.isLastCoin,
				}),
			]),
		];
	}
}
