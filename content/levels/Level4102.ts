import type { Picture } from "../../engine";
import { Level4102, TOOLS_4102 } from "../../game/subLevelCode4/Level4102";
import { adore, rage, swim, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { stage, underwater } from "../kit/places";
import { at, box, disc, line, markup, mirrored, oval, picture, shape, times } from "../kit/shapes";
import { effect, voice } from "../kit/sounds";
import {
	footBack,
	footHair,
	footMud,
	footNails,
	footScales,
	nailClippers,
	nailFile,
	tweezers,
} from "../kit/things";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { person } from "../scene/people";
import { group, Thing, thing } from "../scene/thing";
import { toolItems, worker } from "../scene/worker";

const urchin = picture(
	"urchin",
	120,
	120,
	() =>
		times(16, (i) =>
			line(`M60 60L${60 + 56 * Math.cos(i * 0.3927)} ${60 + 56 * Math.sin(i * 0.3927)}`, "#4a2f6b", 6),
		) +
		disc(60, 60, 34, "#5f3f8a") +
		disc(50, 50, 9, "#8a66b8"),
);
const lump = picture(
	"lump",
	100,
	90,
	() => oval(50, 50, 44, 38, "#f28b8b") + oval(50, 46, 30, 26, "#ffc4b8") + oval(40, 36, 8, 6, "#ffffff"),
);
const sore = picture("sore", 100, 90, () => oval(50, 46, 30, 24, "#f07a7a"));
const cream = picture(
	"cream",
	110,
	90,
	() => oval(55, 46, 42, 30, "#ffffff") + line("M30 46Q42 30 55 46T80 44", "#dbeaf5", 7),
);

/** Her other foot, on its way to whoever hurts her. */
const kick = picture("kick", 260, 360, () =>
	mirrored(260, at(0, 0, markup(footBack()) + markup(footNails("smooth")), 0.42)),
);

/** A wide blade that lifts what sticks. */
const scraper = picture("scraper", 100, 100, () =>
	at(
		50,
		50,
		box(-11, 0, 22, 50, "#e8604c", 9) +
			shape("M-9 4L-32 -30V-46H32V-30L9 4z", "#aab4c2") +
			shape("M-32 -46H32V-34H-32z", "#eef3f8"),
		1,
		40,
	),
);

/** Seen from above, as the foot is: it covers the toes, and the heel is out of sight. */
const shoe = picture(
	"dancing shoe",
	620,
	860,
	() =>
		line("M96 300Q92 440 166 590Q186 670 182 730M556 320Q570 440 500 590Q474 670 474 730", "#b3202e", 30) +
		shape(
			"M84 330Q60 90 250 62Q480 44 566 250Q580 330 556 400Q470 300 326 322Q170 340 112 420Q88 380 84 330z",
			"#d8323c",
		) +
		line("M130 190Q200 96 320 104", "#ff8a8f", 16) +
		shape("M326 300Q250 240 236 300T326 316Q416 380 420 316T326 300z", "#ffcf4a") +
		disc(326, 306, 20, "#f5a623"),
);

/** The leg goes on below the foot, where the tray has gone. */
const leg = picture("leg", 292, 330, () => box(0, 0, 292, 330, "#f8c8a4"));

/** Her stool: ribs of a shell, the outer ones shorter. */
const scallop = picture("scallop", 690, 1200, () =>
	[-3, 3, -2, 2, -1, 1, 0]
		.map((i) => {
			const rib = `M${345 + i * 36} 1200V980L${345 + i * 44} 880L${345 + i * 92} ${74 + i * i * 13}`;
			return line(rib, "#c9b2e0", 140) + line(rib, i % 2 ? "#f1e6fb" : "#e3d2f3", 124);
		})
		.join(""),
);

const pictures: Readonly<Record<keyof typeof TOOLS_4102, Picture>> = {
	小刀: icon("kitchen-knife"),
	高跟鞋: icon("high-heeled-shoe"),
	剃刀: icon("razor"),
	刮刀: scraper,
	剔甲器: icon("hook"),
	针刺: icon("sewing-needle"),
	指甲剪: nailClippers(),
	镊子: tweezers(),
	锉刀: nailFile(),
	药膏: icon("lotion-bottle"),
	抹布: icon("sponge"),
};
const tool = toolItems(pictures);
const onFoot = (name: string, look: Picture) => thing(name, look).at(0, -80);
const shells = [
	[-95, 40],
	[40, -20],
	[-20, -170],
] as const;

export default level(Level4102, () => ({
	row: {
		configId: 4102,
		levelName: "人鱼长脚了",
		title: "美人鱼刚长出脚，今晚有舞会！\n修好脚，最后穿鞋",
		time: 150,
		tipType: "E",
		lists: ["变身改造"],
	},
	...barScene(Level4102, {
		place: underwater({ only: ["weeds", "bubbles"] }),
		things: [
			person(
				"nvyou",
				"woman",
				{ clothes: "gown", top: "mint", hat: icon("spiral-shell", 90) },
				{ idle: wave(), idle_shibai: rage() },
			)
				.at(-262, 212)
				.scaled(0.68),
			thing("", scallop).at(0, -230),
			thing("", leg).at(14, -665),
			onFoot("foot", footBack()),
			onFoot("scales", footScales("#7fcfb4")),
			group(
				"shells",
				shells.map(([x, y]) => thing("", icon("oyster", 110)).at(x, y)),
			),
			onFoot("weed", footHair("#2f8f5a")),
			onFoot("mud", footMud()),
			onFoot("long nails", footNails("long")),
			onFoot("rough nails", footNails("rough")).hidden(),
			onFoot("smooth nails", footNails("smooth")).hidden(),
			group(
				"sand",
				[-132, -20, 66, 140, 202].map((x, i) =>
					thing("", icon("spiral-shell", 46)).at(x, [222, 268, 250, 208, 160][i]),
				),
			),
			thing("urchin", urchin).at(130, -50),
			thing("lump", lump).at(130, -50).hidden(),
			thing("sore", sore).at(130, -50).hidden(),
			thing("cream", cream).at(130, -50).hidden(),
			onFoot("heel", shoe).hidden(),
			worker("jiao_zhijia", TOOLS_4102, pictures).at(20, 230),
			worker("jiao_jiaomao", TOOLS_4102, pictures).at(0, -60),
			worker("jiao_sipi", TOOLS_4102, pictures).at(-20, -40),
			worker("jiao_nongbao", TOOLS_4102, pictures).at(150, -50),
			new Thing("jiao").at(0, -40).size(500, 680),
			thing("jiaoyin", kick).at(0, -40).scaled(0.3).above(18).hidden(),
			group(
				"win",
				thing("", stage()),
				person(
					"ren_yu",
					"woman",
					{ clothes: "gown", top: "mint", trim: "gold", hat: icon("spiral-shell", 90) },
					{ idle: swim({ face: "happy" }) },
				)
					.at(-115, -250)
					.scaled(1.1),
				person("wang_zi", "prince", { clothes: "suit", top: "blue" }, { idle: adore() })
					.at(140, -250)
					.scaled(1.1),
			)
				.above(16)
				.hidden(),
		],
		onto: "jiao",
		items: {
			指甲剪: tool("指甲剪", "long nails", "rough nails", "脚趾甲太长，鞋子会喊疼"),
			剔甲器: tool("剔甲器", "sand", undefined, "趾甲缝里卡着沙，得勾出来"),
			锉刀: tool("锉刀", "rough nails", "smooth nails", "剪过的趾甲毛毛的，磨一磨"),
			剃刀: tool("剃刀", "weed", undefined, "脚上的海草，像一撮胡子"),
			抹布: tool("抹布", "mud", undefined, "脚背上的泥，最好擦掉"),
			小刀: tool("小刀", "shells", undefined, "海草和泥都没了，才撬得开牡蛎"),
			刮刀: tool("刮刀", "scales", undefined, "牡蛎搬走了，鱼鳞还赖着"),
			镊子: tool("镊子", "urchin", "lump", "海胆浑身是刺，别用手拿"),
			针刺: tool("针刺", "lump", "sore", "海胆走了，留下一个泡"),
			药膏: tool("药膏", ["sore", "lump"], "cream", "泡瘪了，抹点凉凉的"),
			高跟鞋: tool("高跟鞋", ["cream", "smooth nails"], "heel", "其他都好了，最后才穿鞋"),
		},
		voices: { nvyou: "woman", ren_yu: "woman", wang_zi: "man" },
		lines: {
			1: ["nvyou", "我有脚啦！……怎么还长着牡蛎？"],
			2: ["nvyou", "疼疼疼！人家的脚，还没准备好呢！"],
			18: ["nvyou", "泡还鼓着呢，药膏一压……疼疼疼！"],
			3: ["wang_zi", "小姐，您跳得真特别！"],
			4: ["ren_yu", "谢谢，我……总想甩尾巴。"],
			12: ["nvyou", "趾甲比缝还长，先剪短！"],
			13: ["nvyou", "趾甲缝里还住着小海螺呢！"],
			14: ["nvyou", "海草和泥盖着，牡蛎躲得好好的！"],
			15: ["nvyou", "牡蛎还压在鱼鳞上呢！"],
			16: ["nvyou", "海胆还坐在那儿，它先来的！"],
			17: ["nvyou", "海胆走了，留下个泡……鼓鼓的，好胀。"],
			1001: effect("hit", "4102_kick"),
			1002: voice("4102_clip", "哈哈，那是我的贝壳！", "woman"),
			1003: voice("4102_file", "痒！原来脚会痒！", "woman"),
		},
	}),
}));
