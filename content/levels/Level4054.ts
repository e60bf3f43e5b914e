import { Level4054 } from "../../game/subLevelCode4/Level4054";
import { combined } from "../kit/combined";
import { cheer, cry, talk, watching, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { box, faint, hang, oval, picture } from "../kit/shapes";
import { board, cover as cloth, door, fishBowl, sofa, windowFrame } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { motto } from "../scene/motto";
import { animal } from "../scene/people";
import { exchanged, improves, spotScene } from "../scene/spotScene";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

export default level(Level4054, () => {
	const TIN = picture(
		"fish tin",
		110,
		110,
		() =>
			box(12, 14, 86, 92, "#aab4c0", 12) +
			box(12, 30, 86, 58, "#ffe3a3") +
			oval(55, 18, 43, 12, "#d5dce4") +
			oval(55, 18, 33, 7, "#8f9aa8") +
			hang(icon("fish", 62), 55, 60),
	);
	/** One sees what is frozen in it. */
	const ICE = picture(
		"ice with a cup",
		105,
		105,
		() => hang(icon("ice", 105), 52, 52) + faint(0.6, hang(icon("cup-with-straw", 66), 52, 56)),
	);
	/** They stand side by side where sofa and car were. */
	const SEAT = picture("brick seat", 230, 130, () => hang(icon("brick", 130), 78, 65));
	const SKATE = picture("single skate", 170, 120, () => hang(icon("roller-skate", 110), 110, 62));

	/** The cousin has found the way. */
	const outside = combined(windowFrame({ width: 230, height: 210, time: "night" }), [
		toned(icon("rat", 170), "#1d1430", 0.86),
		4,
		-14,
	]);

	return {
		row: {
			configId: 4054,
			levelName: "耗子哭穷",
			title: "表哥要来借钱！\n把豪宅弄穷，最后再开门",
			time: 180,
			tipType: "E",
			lists: ["变身改造", "绝处逢生"],
		},
		...spotScene(Level4054, {
			place: room({ time: "night", only: [], wall: "#f3d9b1", floor: "#c98f5e", ownLamp: true }),
			things: [
				motto("艰苦朴素", "old"),
				[410, 282].map((y) => thing("", board({ width: 470 })).at(-125, y - 6)),
				exchanged("zhaotai", "framed-picture", "newspaper", -290, 410, 124),
				exchanged("jiangbei", "trophy", "cup-with-straw", -186, 410, 120),
				exchanged("baoshi", "gem-stone", "rock", -40, 410, 104),
				exchanged("diaodeng", "light-bulb", "candle", 48, 410, 108),
				improves("yugang", fishBowl(icon("tropical-fish", 62)), TIN).at(-290, 282),
				exchanged("yaoshi", "old-key", "paperclip", -194, 282, 88),
				exchanged("zhuozi", "birthday-cake", "cookie", -62, 282, 116),
				improves(
					"door",
					door({ width: 190, height: 400, color: "#a0663c" }),
					door({ width: 190, height: 400, color: "#a0663c", open: true }),
				).at(265, -170),
				thing("peeping", outside).at(268, 335).inSight(),
				animal("nv", "rat", { size: 230 }, { idle: wave(), "4054_14": cry(), "4054_15": cheer() })
					.at(265, -180)
					.hidden(),
				thing("nailao", icon("cheese-wedge", 120)).at(225, -200).hidden(),
				improves("shafa", sofa({ width: 500, height: 290, color: "#3f6fd0" }), SEAT).at(-130, -150),
				improves("haoche", icon("racing-car", 170), SKATE).at(-255, -275),
				thing("chezhao", cloth({ width: 230, height: 120, color: "#b9c3d6" })).at(-255, -205),
				improves("bingxiang", icon("cheese-wedge", 112), ICE, icon("droplet", 80)).at(50, 282),
				nearer(
					animal(
						"nan",
						"mouse",
						{ size: 290, mirrored: true, head: -0.25, hat: icon("crown", 78) },
						{ idle: watching("up right", talk({ face: "scared" })), "4054_12": cry() },
						{ po: { hat: icon("adhesive-bandage", 90) } },
					)
						.at(34, -290)
						.scaled(1.45),
					1.1,
				),
			],
			tray: { columns: 6, cell: 104 },
			speaker: "nan",
			spots: {
				rock: { look: "rock", onto: "baoshi", hint: "亮闪闪的，太显眼", says: "钻石换石头！反正都咬不动。" },
				newspaper: {
					look: "newspaper",
					onto: "zhaotai",
					hint: "墙上的名画",
					says: "名画收好，糊张旧报纸挡风。",
				},
				can: {
					look: TIN,
					onto: "yugang",
					hint: "彩色的鱼，养起来可贵了",
					says: "我们家的鱼？在罐头里，是空的。",
				},
				brick: { look: "brick", onto: "shafa", hint: "坐着太舒服了", says: "沙发？坐砖头，屁股凉快。" },
				cookie: { look: "cookie", onto: "zhuozi", hint: "三层的那个", says: "蛋糕没了，饼干一人舔一口。" },
				paperclip: {
					look: "paperclip",
					onto: "yaoshi",
					hint: "别墅是用它开的",
					says: "别墅钥匙换成回形针，没人信我有房。",
				},
				candle: { look: "candle", onto: "diaodeng", hint: "太亮了，费电", says: "点蜡烛！……先别点，省着。" },
				rollerSkate: {
					look: "roller-skate",
					onto: "haoche",
					hint: "布往上掀开，红色的，跑得飞快",
					says: "跑车？我上班靠滑，只有一只鞋。",
				},
				ice: { look: ICE, onto: "bingxiang", hint: "表哥就是为它来的", says: "架子上只剩冰，我家天天喝水。" },
				cup: {
					look: "cup-with-straw",
					at: [75, 350],
					onto: "jiangbei",
					hint: "敲敲冰块，里面冻着一个杯子",
					says: "奖杯？捡来喝水的纸杯。",
				},
				bandage: {
					look: "adhesive-bandage",
					onto: "nan",
					hint: "你自己也得惨一点",
					says: "王冠摘了，贴块胶布。够惨了吧？",
				},
				chezhao: { by: "up" },
				bing: { by: "tap", onto: "bingxiang", says: "咔！里面还冻着一个纸杯，正好。" },
				flame: { by: "tap", onto: "diaodeng" },
				knock: { by: "tap", onto: "door" },
				bell: {
					look: "bell",
					onto: "door",
					hint: "都弄穷了，再开门",
					says: "来啦……（咳咳）没力气，慢点开。",
				},
			},
			voices: { nan: "animal", nv: "monster" },
			lines: {
				26: ["nan", "还没变穷呢！他一进来就借！"],
				1: ["nan", "表哥发短信：“到楼下了，借点奶酪。”"],
				2: ["nan", "上次借的三吨还没还呢！快装穷！"],
				20: ["nan", "先把车上的布掀开！"],
				22: ["nan", "这么换，还是像有钱人！"],
				23: ["nan", "穷人家，这儿该摆什么？"],
				24: ["nan", "杯子还冻在里面呢！先给冰找个地方。"],
				25: ["nan", "蜡烛省着用！要化冰，拿手敲敲！"],
				21: ["nan", "先别开！屋里还有值钱的！"],
				14: ["nv", "表弟，发财了！先借我一车！"],
				15: ["nv", "呜……你比我还惨！我这块奶酪，给你！"],
				16: ["nan", "……表哥，其实……要不你住下？"],
			},
		}),
	};
});
