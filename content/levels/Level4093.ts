import type { Picture } from "../../engine";
import { Level4093 } from "../../game/subLevelCode4/Level4093";
import { breathe, comeIn, cry, dance, nod } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { farm } from "../kit/places";
import { at, box, markup, picture, shape, times } from "../kit/shapes";
import { fence, heap } from "../kit/things";
import { worn } from "../kit/worn";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, moving } from "../scene/people";
import { textButton } from "../scene/textButton";
import { thing } from "../scene/thing";

/** Something round the plants: as it was, improved, and improved again. */
const spot = (name: string, x: number, y: number, ...looks: readonly Picture[]) =>
	looks.map((look, i) => {
		const one = thing(`${name}${i + 1}`, look).at(x, y);
		return i ? one.hidden() : one;
	});

const rail = fence({ width: 300, height: 110, color: "#d99a63" });
const guarded = picture(
	"guarded fence",
	300,
	110,
	() => markup(rail) + [10, 110, 210].map((x) => at(x, 20, markup(icon("cactus", 80)))).join(""),
);

const trough = (heaps: number) =>
	picture(
		`trough ${heaps}`,
		130,
		100,
		() =>
			times(heaps, (i) =>
				at(
					heaps === 1 ? 35 : 4 + i * 32,
					heaps === 1 ? 6 : (i % 2) * -14 + 4,
					markup(icon("pile-of-poo", 60)),
				),
			) +
			shape("M0 50H130L114 100H16z", "#6fa8c9") +
			box(0, 46, 130, 12, "#a9d4e8", 5),
	);

const earth = (color: string, sprouts = 0) =>
	picture(
		`earth ${color} ${sprouts}`,
		230,
		90,
		() =>
			at(0, 20, markup(heap({ width: 230, height: 70, color }))) +
			times(sprouts, (i) => at(10 + i * 160, 10, markup(icon("seedling", 52)))),
	);

/** A plant, and what its glory asks for. */
const grown = (what: IconName, size: number, wears?: "headphone" | "sunglasses") =>
	picture(
		`${what} ${size} ${wears}`,
		260,
		240,
		() =>
			at(130 - size / 2, 240 - size, markup(icon(what, size))) +
			(wears
				? at(
						130 - size * 0.3,
						240 - size * (wears === "headphone" ? 0.82 : 0.66),
						markup(icon(wears, size * 0.6)),
					)
				: ""),
	);

const wilted = (what: IconName) =>
	picture(`wilted ${what}`, 260, 240, () => at(80, 140, markup(worn(icon(what, 100)))));

const plantOf = (name: string, what: IconName) =>
	moving(name, grown(what, 165), {
		idle: breathe(),
		idle2: breathe({ shows: grown(what, 190) }),
		idle3: breathe({ shows: grown(what, 210, "headphone") }),
		win: dance({ shows: grown(what, 235, "sunglasses") }),
		lose: cry({ shows: wilted(what) }),
	});

const side = (name: "zuo" | "you", x: number, plant: string, what: IconName, button: string) => [
	spot(`langan_${name}`, x, -95, worn(rail), rail, guarded),
	spot(`di_${name}`, x, -215, earth("#cdb9a0"), earth("#a0693e"), earth("#7a4a21", 2)),
	plantOf(plant, what).at(x, -215),
	spot(`siliao_${name}`, x * 1.62, -305, trough(0), trough(1), trough(4)),
	textButton(button, "进化！", 220, "green").at(x, 110).hidden(),
];

export default level(Level4093, () => ({
	row: {
		configId: 4093,
		levelName: "守护家园",
		title: "兔子大军今晚来！养壮萝卜和豌豆\n全都照顾到，再进化",
		time: 120,
		tipType: "E",
	},
	...itemScene(Level4093, {
		place: farm({ only: ["barn", "tree"] }),
		things: () =>
			[
				thing("taiyang", icon("sun-with-face", 170)).at(208, 430),
				thing("wuyun", icon("cloud-with-rain", 250)).at(190, 410),
				side("zuo", -185, "luobo", "carrot", "jinhua1"),
				side("you", 185, "wandou", "pea-pod", "jinhua2"),
				animal("tuzi", "rabbit", { size: 260 }, { idle: nod(), come: comeIn({ length: 1.2 }) })
					.at(0, -350)
					.hidden(),
			].flat(2),
		tray: { columns: 5 },
		speaker: "luobo",
		items: {
			wuyun: { by: "right", hint: "往右推开乌云" },
			taiyang: { by: "tap", hint: "推开乌云，再点太阳", says: "晒太阳！晒红了，我就是红人。" },
			"siliao>siliao_zuo1": {
				look: "pile-of-poo",
				hint: "萝卜的食槽空了",
				says: "这味道……闻着就有力气！",
			},
			"siliao>siliao_zuo2": {},
			"di>di_zuo1": { look: "pick", hint: "萝卜脚下太挤，翻身都难", says: "土松了！我的脚指头能动了！" },
			"di>di_zuo2": {},
			"langan>langan_zuo1": {
				look: "wood",
				hint: "萝卜后面的篱笆坏了",
				says: "篱笆修好！兔子想进来，先敲门。",
			},
			"langan>langan_zuo2": {},
			"langan>langan_you1": {
				hint: "豌豆后面的篱笆也坏了",
				says: [["wandou", "报数！一二三四五！篱笆，站直！"]],
			},
			"langan>langan_you2": {},
			"siliao>siliao_you1": { hint: "五兄弟也饿了", says: [["wandou", "开饭啦！老三，别抢老四的！"]] },
			"siliao>siliao_you2": {},
			"di>di_you1": { hint: "豌豆的床太硬了", says: [["wandou", "好软！今晚我们五个睡一张床！"]] },
			"di>di_you2": {},
			"shui>luobo": { look: "bucket", hint: "萝卜渴了", says: "咕嘟咕嘟……我现在能打十只兔子！" },
			"yinyue>luobo": { look: "radio", says: "听点摇滚，长得快！" },
			"shui>wandou": { hint: "豌豆也渴了", says: [["wandou", "洗澡排队！谁把水喝光了？"]] },
			"yinyue>wandou": { says: [["wandou", "大合唱！……老五，你跑调了。"]] },
			jinhua1: { by: "tap", hint: "全都照顾到了，再点两个“进化”" },
			jinhua2: { by: "tap" },
		},
		voices: { luobo: "man", wandou: "boy", tuzi: "animal" },
		lines: {
			1: ["luobo", "再来一层！我的人生只有更强！"],
			2: ["wandou", "五票赞成，再来一次！"],
			5: ["luobo", "进化完成！我是……萝卜大侠！"],
			6: ["wandou", "进化完成！豌豆五兄弟，集合！"],
			9: ["luobo", "怎么……进化成了萝卜干？"],
			4: ["wandou", "我们……进化成了豆沙。"],
			14: ["tuzi", "别、别打！我们只是来借个厕所。"],
		},
	}),
}));
