import type { Node } from "../../engine";
import { audio } from "../../engine";
import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	type Cues,
	hide,
	loop,
	meanwhile,
	moveTo,
	now,
	once,
	run,
	say,
	show,
	sound,
	wait,
} from "../scripts/frames/shared/cues";
import type { Refusals } from "../scripts/frames/shared/refusals";

const COINS = 12;
/** What needs one coin each. */
const FOR_ONE = "qiang zhuo_zi huo_dui nai_nai chuang chuang_hu deng sao_ba shui_pen shao_nv dong".split(" ");

/**
 * Twelve coins get a family through the winter. One for the robber is missing in the end; one for the hole while the mouse
 * is out locks it out.
 */
export class Level2003 extends MapStepFrame {
	protected override keeps = true;
	protected override total = 0;
	protected override intro = [sound("knock")];
	private isShort = false;
	private isLockedOut = false;
	override refusals: Refusals = {
		"lao_shu>dong": 24,
		"lao_shu>": 26,
		lao_shu: 35,
		"shao_nv>": 25,
		"sao_ba>jie_fei": 32,
		"sao_ba>": 33,
	};
	/** By then it isn't a broom any more. */
	protected override readonly trueUntil = { 33: "sao_ba" };
	private readonly robbed = this.spoils(
		34,
		() => {
			this.isShort = true;
		},
		loop("jie_fei", "idle2"),
		say(2, 21),
	);
	config = itemTable("", {
		men: { ...does(loop("men", "idle2"), show("jie_fei"), say(1)), waits: 1 },
		// He stands before others, who may have been meant.
		jie_fei: { ...this.robbed, safeAfter: ["shao_nv>jie_fei"] },
		"shao_nv>jie_fei": right(3, "idle3", {
			waits: true,
			needs: ["men"],
			notYet: 37,
			before: [loop("shao_nv", "idle3"), loop("nai_nai", "idle3"), wait(0.7)],
			after: [
				once("jie_fei", "goes"),
				hide("jie_fei"),
				loop("men", "idle"),
				now(() => ["shao_nv", "nai_nai"].map((who) => loop(who, this.given.has(who) ? "idle2" : "idle"))),
				now(() => [say(this.isShort ? 30 : 19)]),
			],
		}),
		qiang: right(4, "idle2"),
		zhuo_zi: right(6, "idle2"),
		huo_dui: right(5, "idle2"),
		nai_nai: right(9, "idle2", { skin: "mian_ao" }),
		chuang: right(10, "idle2"),
		chuang_hu: right(12, "idle2"),
		deng: right(11, "idle2"),
		sao_ba: right(16, "idle2"),
		shui_pen: right(7, "idle2"),
		"shui_pen 2": right(8, "idle3"),
		shao_nv: right(15, "idle2", { skin: "mian_ao" }),
		"lao_shu>dong": { ...does(say(13)), when: () => !this.given.has("dong") },
		dong: right(14, "idle2", { safeAfter: ["lao_shu>dong"] }),
	});
	/** The fish is the only one that gets two. */
	protected override follows = [this.remindsOf(FOR_ONE, "shui_pen 2", 31)];
	private readonly lockedOut = this.spoils(
		29,
		() => {
			this.isLockedOut = true;
			// From now on it doesn't ask to be taken home: that can't be done any more.
			this.refusals = { ...this.refusals, "lao_shu>": 36, lao_shu: 36 };
		},
		loop("dong", "idle2"),
		loop("lao_shu", "idle2"),
		say(22, 17),
	);
	protected override closing = [
		hide("sao_ba"),
		loop("nai_nai", "idle2"),
		moveTo("shao_nv", 0.5, { x: 144 }),
		say(18),
	];

	/** Whoever is brought to the door is brought to him who stands in it. */
	protected override rowOf(key: string, taker: Node | null, data = ""): string {
		return key === "shao_nv" && taker?.name === "men" ? "shao_nv>jie_fei" : super.rowOf(key, taker, data);
	}

	override getAnswerId(row: string, taker: Node | null = null): ItemTableEntry | undefined {
		if (row === "dong" && !this.given.has("lao_shu>dong")) return this.lockedOut;
		const entry = super.getAnswerId(row, taker);
		// He takes as many as he gets.
		return row === "jie_fei" ? { ...this.robbed, stays: true } : entry;
	}

	/** Such a coin loses the level, though only in the end: somebody says so in time. */
	override outcomeOf(key: string, target: Node): "safe" | "lost" {
		const rows: Readonly<Record<string, ItemTableEntry>> = this.config;
		return this.has(rows[this.rowOf(key, target)]?.safeAfter) ? "safe" : "lost";
	}

	/** A coin that can't be spent again, and the line against it. */
	private spoils(warns: number, what: () => void, ...scene: Cues): ItemTableEntry {
		return { ...does(run(what), ...scene, this.outOfCoins()), warns };
	}

	/** With the last coin gone, and the robber too, it turns out what is still missing, or who. */
	private outOfCoins() {
		return now(() => {
			const left = Array.from({ length: COINS }, (_, i) => this.thing(`coin${i + 1}`)?.active);
			// He has been paid for nothing, and can still be thrown out.
			if (this.isShort && !this.given.has("shao_nv>jie_fei") && !left.includes(true))
				return [meanwhile(say(27, 28))];
			const isSpoilt = this.isShort || this.isLockedOut;
			const isOver = isSpoilt && this.given.has("shao_nv>jie_fei") && !left.includes(true);
			const freeze = [
				...["nai_nai", "shao_nv"].map((who) => loop(who, "idle")),
				// It squeezes in between them.
				moveTo("lao_shu", 0.5, { x: -18, y: -412 }),
			];
			return isOver ? [run(() => this.end(false, ...freeze, say(this.isShort ? 20 : 23)))] : [];
		});
	}

	/** The music gets quieter with the coins. */
	protected override between(): Cues {
		return [run(() => this.playAt(1 - this.count / 14)), this.outOfCoins()];
	}

	override onDisable(): void {
		this.playAt(1);
		super.onDisable();
	}

	private playAt(volume: number): void {
		audio.musicVolume = volume;
	}
}
