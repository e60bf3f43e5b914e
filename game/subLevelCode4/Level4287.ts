import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	remark,
	right,
} from "../scripts/frames/give/itemTable";
import {
	front,
	hide,
	loop,
	moveTo,
	say,
	show,
	sound,
	start,
	swap,
	together,
	turn,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

const LADIES = ["nv1", "nv2", "nv3", "nv4", "nv5", "nv6"];

/** Where they play: in an arc, so that all faces and tiles are seen. */
const ROUND_THE_TABLE = [
	{ x: -320, y: -520, scale: 0.62 },
	{ x: -212, y: -400, scale: 0.58 },
	{ x: -76, y: -335, scale: 0.56 },
	{ x: 76, y: -335, scale: 0.56 },
	{ x: 212, y: -400, scale: 0.58 },
	{ x: 320, y: -520, scale: 0.62 },
] as const;

/** Six ladies hide from the emperor, each as something else, and ten things give them away. */
export class Level4287 extends ItemTableFrame {
	/** What each disguise looks as if it lacked. */
	override readonly refusals = {
		nv1_1: 31,
		nv2_1: 32,
		nv3_1: 33,
		nv4_1: 34,
		nv5_1: 35,
		nv6_1: 36,
		"chuizi>": 37,
		"hua>nv2_1": 39,
		"meihua>nv5_1": 40,
	};
	config = itemTable("huang", {
		chuizi: { ...does(sound("hit"), turn("qiang")), speakId: 27, waits: false },
		zhuan: this.teases("nv3", 3, { appears: ["chuizi"] }),
		hua: this.teases("nv5", 4),
		gaodian: this.teases("nv5", 5, { after: [loop("boy1", "gaodian")] }),
		huanggua: this.teases("nv6", 6),
		lazhu: this.teases("nv6", 7, { begins: [turn("xianglu")] }),
		niao: this.teases("nv1", 8),
		laba: this.teases("nv1", 9),
		yuxi: this.teases("nv4", 10, {
			from: { figure: "huang", wears: "yuxi" },
			after: [loop("boy2", "yuxi")],
		}),
		meihua: this.teases("nv2", 11),
		xiangn: this.teases("nv2", 12, { from: { figure: "huang", wears: "xiangn" } }),
		qiang: remark(38, { when: () => !this.given.has("chuizi") }),
	});
	protected override intro = [say(1), wait(0.5), say(2)];
	protected override follows = [
		this.found("nv1", 21, "niao", "laba"),
		this.found("nv2", 22, "meihua", "xiangn"),
		this.found("nv3", 23, "zhuan"),
		this.found("nv4", 24, "yuxi"),
		this.found("nv5", 25, "hua", "gaodian"),
		this.found("nv6", 26, "huanggua", "lazhu"),
	];
	/** Now he hides, and nobody looks for him. */
	protected override closing = [
		say(13),
		swap("huang", "shu"),
		sound("magic"),
		wait(0.8),
		say(14),
		hide("qiang after", "boy1", "boy2"),
		front(...LADIES.map((lady) => `${lady}_2`), "zhuo"),
		show("zhuo"),
		together(...LADIES.map((lady, i) => [moveTo(`${lady}_2`, 0.7, ROUND_THE_TABLE[i])])),
		...LADIES.flatMap((lady) => [wear(`${lady}_2`, "majiang"), loop(`${lady}_2`, "plays")]),
		say(15),
	];

	/** The princes are alike: either of them takes what is for one. */
	override getAnswerId(row: string, target: Node | null = null): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row, target);
		return entry && target?.name.startsWith("boy") ? { ...entry, after: [loop(target.name, row)] } : entry;
	}

	/** What she hides as gives a start and looks at him. */
	private teases(lady: string, line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, `4287_${line}`, { before: [start(`${lady}_1`, "starts", "peeps")], ...more });
	}

	/** She comes out when all that teases her has been given. */
	private found(lady: string, line: number, ...things: string[]) {
		return following(things, swap(`${lady}_1`, `${lady}_2`), this.besides(say(line)));
	}
}
