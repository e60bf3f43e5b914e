import { Level4091 } from "../../game/subLevelCode4/Level4091";
import {
	adore,
	ail,
	cheer,
	type HeadName,
	jump,
	type Look,
	pull,
	run,
	shiver,
	shock,
	sulk,
	sweat,
	talk,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { mountain } from "../kit/places";
import { at, box, disc, line, markup, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { leeks, television } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { view } from "../scene/stage";
import { group, thing } from "../scene/thing";

/** Two landings of stone, one above the other. */
const stairs = picture("stairs", 900, 420, () => {
	const flight = (y: number) =>
		box(0, y, 900, 70, "#ddd6c8") +
		times(5, (i) => box(0, y + 70 + i * 29, 900, 29, i % 2 ? "#c9c0b0" : "#bcb2a1"));
	return flight(0) + flight(215);
});

/** What all of them want to be photographed with. */
const pavilion = picture(
	"old pavilion",
	420,
	330,
	() =>
		times(4, (i) => box(62 + i * 92, 150, 20, 164, "#c8402f", 6)) +
		box(44, 140, 332, 22, "#a83226", 6) +
		box(20, 306, 380, 24, "#cfc4b2", 8) +
		shape(
			"M0 122Q64 122 118 56Q160 22 210 20T302 56Q356 122 420 122Q412 152 388 150H32Q8 152 0 122z",
			"#4f7f78",
		) +
		line("M96 138Q150 96 176 30M324 138Q270 96 244 30M210 26V140", "#3d665f", 6) +
		disc(210, 16, 14, "#f2b83d") +
		box(160, 142, 100, 40, "#f2b83d", 6) +
		box(167, 149, 86, 26, "#2f5fa8", 4),
);

const poster = picture(
	"poster",
	80,
	100,
	() =>
		box(0, 0, 80, 100, "#5b6fd6", 6) +
		box(6, 6, 68, 88, "#ffd9e6", 4) +
		at(10, 16, markup(icon("smiling-face-with-sunglasses", 60))),
);
const scale = picture(
	"scale",
	96,
	80,
	() => box(0, 18, 96, 62, "#6d7c93", 14) + disc(48, 34, 30, "#ffffff") + line("M48 34L64 16", "#f0464d", 6),
);
const news = picture(
	"news",
	460,
	320,
	() =>
		markup(television({ width: 460, height: 320, on: true })) +
		at(40, 50, markup(icon("megaphone", 150))) +
		at(228, 62, markup(leeks(150))),
);

type Tourist = readonly [head: HeadName, look: Look];
const tourists: readonly Tourist[] = [
	["man-beard", { clothes: "sporty", top: "orange" }],
	["boy", { clothes: "tshirt", top: "yellow", build: "small" }],
	["old-man", { clothes: "robe", top: "white" }],
	["woman-curly-hair", { clothes: "frock", top: "purple" }],
	["woman", { clothes: "gown", top: "sky", build: "fat" }],
	["woman-with-headscarf", { clothes: "tunic", top: "pink" }],
	["old-woman", { clothes: "tunic", top: "teal", pattern: "flowers" }],
	["man", { clothes: "suit" }],
	["man-artist", { clothes: "overalls", top: "mint" }],
	["man-bald", { clothes: "tshirt", top: "red", pattern: "stripes", build: "fat" }],
];

export default level(Level4091, () => ({
	row: {
		configId: 4091,
		levelName: "全是人",
		title: "她要一张没有别人的照片！\n把游客一个个请走",
		time: 120,
		tipType: "E",
	},
	...itemScene(Level4091, {
		place: mountain({ only: ["trees"] }),
		things: (acts) => [
			thing("", pavilion).at(0, 365),
			thing("", stairs).at(0, 10),
			tourists.map(([head, look], i) =>
				person(
					`ren${i + 1}`,
					head,
					look,
					{ idle: i % 3 ? wave() : talk(), ...acts(`ren${i + 1}`) },
					{ bought: { holds: leeks() } },
				)
					.at(((i % 5) - 2) * 146, i < 5 ? 165 : -50)
					.scaled(look.build === "small" ? 0.6 : 0.49),
			),
			group("guang", thing("", icon("sparkles", 200)).at(0, 100)).hidden(),
			person(
				"girl_hou",
				"girl",
				{ clothes: "frock", top: "red", trim: "white" },
				{ idle: sulk(), win: cheer() },
			)
				.at(-70, -262)
				.scaled(0.56),
			person(
				"girl_qian",
				"woman-detective",
				{ clothes: "tunic", top: "beige", holds: icon("camera", 110) },
				{ idle: sweat(), win: wave(), again: shock() },
			)
				.at(110, -262)
				.scaled(0.56),
			view("xinwenMask", "guan", news),
		],
		tray: { columns: 5 },
		items: {
			liugousheng: {
				look: "service-dog",
				plays: pull(),
				hint: "穿运动服的大哥正想找人跑步",
				says: "它说要跑步……哎！是它遛我！",
			},
			qijiu: { look: "balloon", plays: jump, hint: "小朋友看见它就走不动路", says: "气球！等等我！别飞啊！" },
			jianjiaoji: {
				look: "rooster",
				plays: shock(),
				hint: "打太极的爷爷要安静",
				says: "谁把鸡带来的？！我的气全散了！",
			},
			mengnanhaibao: {
				look: poster,
				plays: adore,
				hint: "卷头发的姐姐在追星",
				says: "啊——他在山下？！我这就滚下去！",
			},
			dangao: {
				look: "birthday-cake",
				plays: shiver({ face: "scared" }),
				hint: "蓝裙子的姐姐在减肥",
				says: "别过来！闻一下，胖两斤！",
			},
			jingzi: {
				look: "mirror",
				plays: ail(),
				hint: "戴头巾的姐姐，平时只看美颜",
				says: "这是谁？！……没开美颜的我！",
			},
			dianshi: { look: "television", says: [["", "新闻：山下大葱一毛一捆，只剩十捆！"]] },
			guan: {
				by: "tap",
				plays: run({ face: "happy" }),
				hint: "给奶奶看个新闻，看完关掉",
				says: "一毛？！我腿好了！大葱，等等我！",
			},
			faqi: {
				look: "receipt",
				plays: shock(),
				hint: "穿西装的先生怕什么纸？",
				says: "轮到我请客了？那个……我先走了。",
			},
			wazi: { look: "socks", plays: ail(), hint: "画家要新鲜空气", says: "这味道……我画不出来，也不想画。" },
			jianfei: {
				look: scale,
				plays: shock(),
				hint: "胖大哥最不想站上去的东西",
				says: "体重秤？！我刚吃完三碗面！",
			},
		},
		voices: {
			girl_hou: "girl",
			girl_qian: "woman",
			ren1: "man",
			ren2: "boy",
			ren3: "oldMan",
			ren4: "woman",
			ren5: "woman",
			ren6: "woman",
			ren7: "oldWoman",
			ren8: "man",
			ren9: "man",
			ren10: "man",
		},
		lines: {
			1: ["girl_hou", "排了三小时！我只要一张没人的照片！"],
			13: ["girl_hou", "没人了！快拍快拍！"],
			14: ["girl_qian", "拍好了！……咦，镜头盖没打开。"],
			15: ["ren7", "大葱买好了！哟，还没拍？带上我们！"],
			1001: effect("chicken", "4091_rooster"),
		},
	}),
}));
