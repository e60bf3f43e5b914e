import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { type Cues, hide, loop, meanwhile, moveTo, once, say } from "../scripts/frames/shared/cues";

const MASTERS = [1, 2, 3, 4, 5, 6, 7, 8] as const;

/** Eight masters of martial arts stand with their backs to a pupil. Each turns round for what he misses, one after the other. */
export class Level4048 extends ItemTableFrame {
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		naicha: this.turns(1),
		erji: this.turns(2),
		weijin: this.turns(3),
		dangao: { ...does(say(20)), spineName: "boy_4", needs: 3 },
		kuaizi: {
			...does(say(21)),
			spineName: "boy_4",
			needs: ["dangao"],
			from: { figure: "boy_7", wears: "kuaizi" },
		},
		shoupa: this.turns(4, { needs: ["kuaizi"], from: { figure: "boy_5", wears: "shoupa" } }),
		maozi: this.turns(5),
		jiandao: { ...does(hide("hezi")), spineName: "hezi" },
		naozhong: this.turns(6, { appears: ["jiandao"] }),
		"qian>girl": does(loop("girl", "4048_13"), say(22), loop("girl", "idle")),
		...Object.fromEntries(MASTERS.map((master) => [`qian>boy_${master}`, this.refuses(master)])),
		chazi: this.turns(7, {
			notYet: 23,
			when: () => this.given.has("qian>girl"),
			from: { figure: "girl", wears: "chazi" },
		}),
		tang: this.turns(8),
	});
	readonly refusals = { "chazi>boy_7": 24, "chazi>boy_6": 25 };
	protected intro = [say(1), meanwhile(say(31))];
	protected closing = [
		loop("girl", "4048_13"),
		say(13),
		say(14),
		...MASTERS.map((master) => loop(`boy_${master}`, "idle")),
		// He stands far enough below them that all are seen.
		moveTo("girl", 0, { y: -476, scale: 1.3 }),
		loop("girl", "4048_15"),
		say(15),
	];

	/** A master gets what he wants and turns round. */
	private turns(master: number, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		const spineName = `boy_${master}`;
		return right(2 + master, undefined, {
			answerId: master,
			spineName,
			needs: master - 1,
			skin: "gift",
			...more,
			before: [once(spineName, "turns"), loop(spineName, "idle2")],
		});
	}

	/** Nobody can be bought. */
	private refuses(master: number): ItemTableEntry {
		return { ...does(say(40 + master)), stays: true };
	}

	/** Whose turn it is names his wish again when he is pressed. */
	protected wishOf(somebody: string): number | undefined {
		return somebody === `boy_${this.count + 1}` ? 31 + this.count : super.wishOf(somebody);
	}

	/** The next one says what he misses. */
	protected between(): Cues {
		return [meanwhile(say(31 + this.count))];
	}
}
