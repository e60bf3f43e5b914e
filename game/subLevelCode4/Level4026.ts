import { does, following, itemTable, losing, reminding } from "../scripts/frames/give/itemTable";
import { WayFrame } from "../scripts/frames/move/WayFrame";
import {
	answer,
	front,
	hide,
	lookAt,
	loop,
	moveTo,
	now,
	say,
	show,
	sound,
	together,
	turn,
} from "../scripts/frames/shared/cues";

/** A woman who only wanted to fetch her dinner hangs high up the front of a house, from a rope that is much too short. */
export class Level4026 extends WayFrame {
	protected walker = "nvzhu";
	protected override readonly hangsOn = true;
	protected step = { x: 0, y: -114 };
	config = itemTable("nvzhu", {
		"2yueliang": this.piece(2),
		yashua: this.piece(3, { appears: ["chuanghu"], from: { figure: "shuaya", wears: "yashua" } }),
		"4shuiguan": this.piece(4),
		"6chuanglian": this.piece(6, this.floor(3)),
		"7yifu": this.piece(7, this.floor(3)),
		"8dianxian": this.piece(8, this.floor(3)),
		"10lachang": this.piece(10, this.floor(6)),
		ganjingwazi: this.piece(11, { ...this.floor(6), appears: ["chouwazi>shuichi"] }),
		"12guaizhang": this.piece(12, { ...this.floor(6), from: { figure: "yeye", wears: "guaizhang" } }),
		"15sanjiaobiao": this.piece(15, this.floor(9)),
		"16siwa": this.piece(16, {
			...this.floor(9),
			notYet: 21,
			from: { figure: "nvzhu", wears: "siwa" },
		}),
		mianbao: losing(5, "shock", { ...this.floor(0), warns: 30, appears: ["chuanghu"] }),
		"9penzai": losing(9, "shock", { ...this.floor(3), warns: 27 }),
		"13huateng": losing(13, "shock", { ...this.floor(6), warns: 28 }),
		chouwazi: losing(14, "shock", { ...this.floor(6), warns: 29 }),
		"chouwazi>shuichi": { ...does(sound("splash")), ...this.floor(6), speakId: 18 },
		chuanghu: does(turn("chuanghu"), show("shuaya")),
		nan: {
			...does(moveTo("nan", 0.2, { x: 0, y: -1060 }), loop("nan", "waits")),
			...this.floor(9),
			notYet: 33,
			spineName: "nan",
			after: [now(() => [answer(this.count < 11 ? 34 : 23)])],
		},
		// Her stockings can be taken where one presses later.
		tiao: { answerId: 0, appears: ["nan", "16siwa"], needs: 11, notYet: 22 },
	});
	override readonly refusals = {
		">shuichi": 32,
		// What wouldn't hold, once she has passed it.
		"mianbao>": 30,
		"9penzai>": 27,
		"13huateng>": 28,
		"chouwazi>": 29,
	};
	protected override follows = [
		following(10, say(35)),
		following(
			11,
			now(() => [say(this.given.has("nan") ? 23 : 19)]),
		),
		reminding(
			11,
			now(() => [say(this.given.has("nan") ? 23 : 31)]),
		),
	];
	protected override closing = [
		say(26),
		front("nvzhu"),
		moveTo("nvzhu", 0.5, { x: -20, y: -1010 }),
		// He has caught her, in his way.
		loop("nan", "flat"),
		loop("nvzhu", "cheer"),
		say(17),
		loop("nvzhu", "stares"),
		lookAt("below yeye"),
		loop("yeye", "wave"),
		say(24),
	];
	protected override loss = [
		// She lies down where it stands.
		hide("15sanjiaobiao"),
		together([moveTo("nvzhu", 1, { x: -60, y: -1045 })], [lookAt("kong_di", 1)]),
		front("nan"),
		loop("nvzhu", "lands"),
		say(25),
	];

	/** What belongs to a floor is borrowed from there, when all has been borrowed above. */
	private floor(needs: number) {
		return { needs, notYet: 20, when: () => needs === 9 || this.count < needs + 3 };
	}

	/** She has arrived only when somebody catches her. */
	protected override allRight(): boolean {
		return super.allRight() && this.given.has("tiao");
	}
}
