/*
 * Runs a cooking scene in which ingredients collect in one wok until a dish is whole. Each
 * ingredient's row carries the number of its dish; what lies in the wok is not stored but worked
 * out from the rows given and the dishes found. An ingredient of another dish first clears the wok
 * and hands those things back, then the new dish's parts are shown. Things that belong to no dish
 * clear it as well.
 */
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	type ItemTableEntry,
	itemTable,
	opens,
	remark,
	right,
	tool,
} from "../scripts/frames/give/itemTable";
import {
	type Cues,
	front,
	hide,
	loop,
	meanwhile,
	moveAll,
	now,
	say,
	show,
	sound,
	turn,
	wear,
} from "../scripts/frames/shared/cues";

/** Father cooks on new year's eve for the first time: eleven dishes, each of what belongs together. */
export class Level4012 extends ItemTableFrame {
	protected override waits = false;
	override refusals = { "qing_cai>": 35, guo: 30 };
	/**
	 * Rows with the same first number make one dish: two parts, or three for dish 5. A second
	 * part's line is the first's plus 40 and a third's plus 50, as in 8, 48 and 58.
	 */
	config = itemTable("ba", {
		yu: this.into(1, 2),
		shui: this.into(1, 42, { stays: true }),
		mei_cai: this.into(2, 16, { appears: ["qing_cai>tan_zi"] }),
		rou: this.into(2, 56, { appears: ["bing_xiang"] }),
		ji: this.into(3, 4, { appears: ["bing_xiang"] }),
		mo_gu: this.into(3, 44, { appears: ["chuang_hu"] }),
		xia: this.into(4, 5),
		jiang_you: this.into(4, 45),
		jiu_cai_1: this.into(5, 8, { appears: ["dao>jiu_cai"] }),
		jiu_cai_2: this.into(5, 48, { appears: ["dao>xin_jiu_cai"] }),
		mian: this.into(5, 58, { appears: ["chu_gui"] }),
		la_jiao: this.into(6, 9),
		dou_fu: this.into(6, 49),
		pi_jiu: this.into(7, 10, { appears: ["bing_xiang"] }),
		ya: this.into(7, 50, { appears: ["bing_xiang"] }),
		sheng_hao: this.into(8, 11),
		suan_ni: this.into(8, 51, { appears: ["dao>suan"] }),
		tu_dou: this.into(9, 12, { appears: ["dao>di_ban"] }),
		cu: this.into(9, 52),
		qie_zi: this.into(10, 13, { appears: ["bing_xiang"] }),
		you: this.into(10, 53, { appears: ["chu_gui"] }),
		mu_er_bai: this.into(11, 15, { appears: ["mu_er_hei>long_tou"] }),
		gou_qi: this.into(11, 55),
		ji_dan: { answerId: 0, stays: true, speakId: 31 },
		"qing_cai>tan_zi": { ...does(sound("pop")), speakId: 3 },
		"mu_er_hei>long_tou": { ...does(sound("pour")), speakId: 32 },
		"mu_er_hei>guo": { answerId: 0, stays: true, speakId: 14 },
		jiu_cai: remark(39, { when: () => !this.given.has("dao>jiu_cai") }),
		suan: { answerId: 0, stays: true, speakId: 34 },
		"dao>suan": { ...tool(sound("cut"), hide("suan")), speakId: 40 },
		"dao>di_ban": tool(sound("cut"), turn("di_ban")),
		di_ban: { answerId: 0, stays: true, speakId: 37, when: () => !this.given.has("dao>di_ban") },
		"dao>jiu_cai": tool(sound("cut"), turn("jiu_cai")),
		"shui>jiu_cai": {
			...tool(sound("pour"), hide("jiu_cai"), show("xin_jiu_cai")),
			needs: ["dao>jiu_cai"],
			speakId: 7,
		},
		"dao>xin_jiu_cai": tool(sound("cut"), turn("xin_jiu_cai")),
		chuang_hu: opens("chuang_hu"),
		chu_gui: opens("chu_gui"),
		bing_xiang: does(turn("bing_xiang"), show("suan")),
	});
	protected override closing = [
		loop("ba", "glad"),
		say(17),
		hide("huo", "di_ban", "xin_jiu_cai", "jiu_cai"),
		wear("ma", "wai_mai"),
		front("ba", "ma"),
		moveAll(0.6, { ba: { x: -190, y: -340, scale: 1 }, ma: { x: 170, y: -340, scale: 1 } }),
		say(18),
		loop("ba", "shock"),
	];

	/** Something for a dish: what doesn't go with it leaves the wok. */
	private into(dish: number, line: number, more: ItemTableEntry = {}): ItemTableEntry {
		// The spread comes last, so a begins or after passed in more would replace the steps here.
		// The state is read inside now because this table is built before anything has been given.
		return right(line, "cooks", {
			answerId: dish,
			begins: [sound("splash"), show("qi"), now(() => this.fill(dish))],
			after: [
				now(() =>
					this.isFound(dish) ? [hide("qi", ...this.inWok(dish)), show(`cai${dish}`, `done${dish}`)] : [],
				),
			],
			...more,
		});
	}

	/** What has been given for a dish so far. */
	private partsOf(test: (dish: number) => boolean): string[] {
		// Rows with answer 0 or none drop out before the test is asked.
		return Object.entries(this.config).flatMap(([row, { answerId }]) =>
			answerId && this.given.has(row) && test(answerId) ? [row] : [],
		);
	}

	/**
	 * Parts of a finished dish still count as given, so found dishes must be left out. No dish has
	 * number 0, so passing 0 yields everything in the wok.
	 */
	private othersInWok(dish: number): string[] {
		return this.partsOf((one) => one !== dish && !this.isFound(one));
	}

	/** What belongs to no dish. */
	isNeedless(row: string): boolean {
		return ["ji_dan", "suan", "mu_er_hei>guo"].includes(row);
	}

	/** It goes in all the same, and out comes what was there. */
	override getAnswerId(row: string): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row);
		if (!entry || !this.isNeedless(row)) return entry;
		const inWok = row === "ji_dan" ? this.othersInWok(0) : [];
		// Elsewhere an egg goes with them.
		const isWithChives = inWok.some((other) => other.startsWith("jiu_cai"));
		const speakId = isWithChives ? 43 : inWok.length ? 41 : entry.speakId;
		// A copy, so that the row in the table keeps its own line for the next time.
		return { ...entry, speakId, begins: [now(() => this.empties)] };
	}

	private get empties(): Cues {
		const parts = this.othersInWok(0);
		return parts.length ? [hide("qi", ...parts.map((row) => `guo ${row}`)), this.giveBack(...parts)] : [];
	}

	private inWok(dish: number): string[] {
		return this.partsOf((one) => one === dish).map((row) => `guo ${row}`);
	}

	/** It takes two cuts of them. */
	private get lacksChives(): boolean {
		const { given } = this;
		// The inequality holds when just one of the two portions is in; neither or both gives
		// false.
		return given.has("mian") && given.has("jiu_cai_1") !== given.has("jiu_cai_2");
	}

	private fill(dish: number): Cues {
		const others = this.othersInWok(dish);
		const out = others.length
			? [hide(...others.map((row) => `guo ${row}`)), this.giveBack(...others), meanwhile(say(33))]
			: [];
		return [...out, show(...this.inWok(dish)), ...(this.lacksChives ? [meanwhile(say(36))] : [])];
	}
}
