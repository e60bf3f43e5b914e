import { Level4058 } from "../../game/subLevelCode4/Level4058";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import { cheer, dance, laugh, lowHat, portrait, posing, pulledDown, rage, shock, walk } from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { room } from "../kit/places";
import { box, disc, faint, hang, line, picture, shape, times } from "../kit/shapes";
import { clownMakeUp, counter, plant } from "../kit/things";
import { turned } from "../kit/turned";
import { level } from "../level";
import { guestCard, verdict, verdictDrawer } from "../scene/guests";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { animal, person } from "../scene/people";
import { higher, nearer } from "../scene/tall";
import { thing } from "../scene/thing";

export default level(Level4058, () => {
	const photo = (of = icon("tiger-face", 112)) =>
		picture(
			{ name: `photo ${of.name}`, tells: true },
			130,
			130,
			() => box(0, 0, 130, 130, "#bfe3f5", 10) + hang(of, 65, 70),
		);

	/** Whoever comes from the building site has it in his face. */
	const SOOT = picture("soot", 190, 190, () =>
		faint(
			0.45,
			shape("M34 150Q36 134 52 138Q66 132 68 146Q74 158 58 158Q48 168 42 158Q30 160 34 150z", "#4a3a34") +
				shape(
					"M118 152Q118 138 130 140Q146 128 152 144Q156 160 140 158Q130 168 126 160Q116 160 118 152z",
					"#4a3a34",
				),
		),
	);

	/** Behind every reception: a pigeonhole for each room, with its key. */
	const KEYS = picture(
		{ name: "keys of all rooms", tells: true },
		560,
		330,
		() =>
			box(0, 0, 560, 330, "#8a5634", 14) +
			box(10, 10, 540, 310, "#b97a48", 8) +
			times(15, (i) => {
				const [x, y] = [24 + (i % 5) * 104, 24 + Math.floor(i / 5) * 98];
				return (
					box(x, y, 96, 86, "#6e4128", 6) +
					(i === 7 || i === 11
						? box(x + 18, y + 40, 60, 42, "#f7efdc", 3) +
							line(`M${x + 18} ${y + 42}l30 22l30 -22`, "#d9c7a4", 3)
						: disc(x + 48, y + 14, 5, "#f2d08a") + hang(icon("old-key", 62), x + 48, y + 46))
				);
			}),
	);

	/** He is forty-five. He says. */
	const moustache = picture("false moustache", 190, 190, () =>
		[
			shape(
				"M95 132Q70 112 48 130Q34 142 22 130Q28 166 62 162Q86 160 95 146Q104 160 128 162Q162 166 168 130Q156 142 142 130Q120 112 95 132z",
				"#2f2430",
			),
			line("M44 146Q60 134 82 142M146 146Q130 134 108 142", "#5d4a58", 4),
			// It has begun to come off.
			line("M24 130L12 118", "#fff3d8", 7),
		].join(""),
	);
	const boss = {
		clothes: "suit",
		top: "navy",
		build: "small",
		hat: lowHat(105, combined(overHead(moustache), [icon("top-hat", 150), 0, 30])),
	} as const;

	/** What guests have forgotten lies on it. */
	const towel = picture(
		"folded towel",
		210,
		44,
		() =>
			box(0, 12, 210, 32, "#8fc7d8", 14) +
			box(4, 4, 202, 28, "#c4e6ee", 13) +
			line("M26 8V30M38 8V30M172 8V30M184 8V30", "#f0909a", 6),
	);
	/** On the counter. */
	const LYING_RAZOR = turned(icon("razor", 96), 48, 110, 64);
	/** So high up guests are hidden by it. */
	const COUNTER = -190;

	return {
		row: {
			configId: 4058,
			levelName: "酒店入住",
			title: "今天你当前台！\n对照证件，谁能住店？",
			time: 0,
			tipType: "E",
		},
		card: { at: [40, 0], width: 560 },
		...itemScene(Level4058, {
			place: room({ wall: "#f3d9b0", floor: "#b98a6a", freeCorners: true }),
			things: () => [
				motto("认证不认人", "blue"),
				thing("", KEYS).at(-214, 290).scaled(0.5),
				thing("", plant({ height: 330 })).at(305, -40),
				...[
					person(
						"4058_2",
						"man-construction-worker",
						{ clothes: "overalls", top: "orange", hat: overHead(SOOT) },
						{ walk },
					)
						.at(0, -322)
						.scaled(1.12),
					person(
						"4058_3",
						"man-beard",
						{ clothes: "shirt", top: "green", features: false },
						{ walk, glad: cheer },
						{ ready: { head: "man" } },
					)
						.at(0, -322)
						.scaled(1.12),
					person("4058_4", "boy", boss, { walk }).at(0, -345).scaled(1.12),
					person(
						"4058_5",
						"woman",
						{ clothes: "gown", top: "purple", hat: overHead(clownMakeUp()) },
						{ walk, glad: cheer },
						{ ready: { hat: undefined } },
					)
						.at(0, -322)
						.scaled(1.12),
					animal("4058_6", "black-cat", { size: 270 }, { walk }).at(0, -164),
					person(
						"4058_7",
						"old-woman",
						{ clothes: "sporty", top: "red" },
						{ walk, glad: dance },
						{ ready: { hat: overHead(icon("sunglasses", 130)) } },
					)
						.at(0, -322)
						.scaled(1.12),
					person(
						"4058_8",
						"ninja",
						{ clothes: "sporty", top: "black", holds: icon("takeout-box", 130) },
						{ walk, idle: posing({ handR: [88, 134] }, { carries: true }) },
					)
						.at(0, -315)
						.scaled(1.12),
				].map((guest) => nearer(guest, 1.15, COUNTER).hidden()),
				nearer(
					person(
						"4058_1",
						"woman-white-hair",
						{
							clothes: "suit",
							top: "red",
							hat: pulledDown(icon("womans-hat", 220), -22),
							legs: false,
							shadow: false,
						},
						{
							idle: posing(
								{ handL: [72, 42], handR: [98, 142], lean: 5, head: 3 },
								{ face: "happy", talks: true, thing: byHandle(icon("old-key", 104), 0.2, -0.2, 142) },
							),
							walk,
							marvels: shock(),
							scolds: rage(),
						},
					)
						.at(-120, -420)
						.scaled(1.4),
					1.1,
				),
				person("boss", "boy", boss, { idle: laugh() }).at(212, -912).scaled(1.42).hidden(),
				thing("", counter({ width: 940, height: 210 })).at(0, -300),
				thing("", towel).at(-262, -186),
				thing("", icon("bellhop-bell", 108)).at(168, -154),
				thing("", icon("luggage", 210)).at(-150, -330),
				thing("", icon("luggage", 150)).at(-262, -352),

				...[
					guestCard(
						"4058_2",
						photo(portrait("man-construction-worker", 112)),
						"王大壮，三十岁",
						"职业：盖房子",
					),
					guestCard(
						"4058_3",
						photo(portrait("man", 112, { features: false })),
						"李白净，二十八岁",
						"照片：三天前拍的",
					),
					guestCard("4058_4", photo(portrait("man-beard", 112)), "赵总，四十五岁", "身高：一米八"),
					guestCard("4058_5", photo(portrait("woman", 112)), "周小美，二十五岁", "职业：逗人笑"),
					guestCard("4058_6", photo(), "老虎，五岁", "住址：动物园"),
					guestCard("4058_7", photo(portrait("old-woman", 112)), "钱奶奶，七十岁", "职业：街舞冠军"),
					guestCard("4058_8", photo(portrait("man-bald", 112)), "刘先生，五十岁", "外卖单：牛肉汤一碗"),
				].map((card) => higher(card, 115)),
				verdictDrawer(),
				verdict(Level4058, "不能住", "请入住"),
			],
			speaker: "4058_1",
			items: {
				"4058_3_2": {
					look: LYING_RAZOR,
					at: [-300, -166],
					takesPress: true,
					says: [["4058_3", "三天没刮，我妈都认不出我。"]],
				},
				"4058_5_3": {
					look: "sponge",
					at: [-226, -158],
					takesPress: true,
					says: [["4058_5", "下班忘了卸妆！难怪没人敢坐我旁边。"]],
				},
				"4058_7_5": {
					look: "radio",
					at: [318, -158],
					takesPress: true,
					lands: { at: [318, -158], size: 92 },
					says: [["4058_7", "音乐！动次打次，动次打次！"]],
				},
				beard: { by: "tap", onto: "4058_3" },
				moustache: { by: "tap", onto: "4058_4" },
				makeUp: { by: "tap", onto: "4058_5" },
				helmet: { by: "tap", onto: "4058_2" },
				whiskers: { by: "tap", onto: "4058_6" },
				arm: { by: "tap", onto: "4058_7" },
				hood: { by: "tap", onto: "4058_8" },
			},
			voices: {
				"4058_1": "woman",
				"4058_2": "man",
				"4058_3": "man",
				"4058_4": "baby",
				"4058_5": "woman",
				"4058_6": "ghost",
				"4058_7": "oldWoman",
				"4058_8": "boy",
			},
			lines: {
				14: ["4058_1", "你先看着前台！证件对得上，才能住。"],
				1: ["4058_2", "你好，这楼是我盖的，我想睡一晚。"],
				2: ["4058_2", "……我盖的楼，我不能住？"],
				3: ["4058_3", "是我呀！照片上就是我！"],
				21: ["4058_3", "胡子！都怪胡子！"],
				26: ["4058_3", "胡子白刮了？！那你还给我！"],
				27: ["4058_5", "妆也卸了……还是当小丑吧，至少有人笑。"],
				31: ["4058_3", "哎哟！别扯，真长出来的！"],
				32: ["4058_4", "别扯！本总的胡子，可贵了！"],
				33: ["4058_5", "扯不下来，画上去的！"],
				34: ["4058_2", "别拽安全帽！职业习惯。"],
				35: ["4058_6", "喵！（胡子是真的！）"],
				36: ["4058_7", "别拉！我这胳膊，上过保险的。"],
				37: ["4058_8", "别掀！我……我怕光。"],
				30: ["4058_2", "别擦！这灰是我的工作证。"],
				28: ["4058_3", "咦，不用先刮胡子？那照片还看不看？"],
				29: ["4058_5", "你真认出我了？我还带着妆呢。"],
				5: ["4058_4", "咳咳，本总今年四十五。有儿童餐吗？"],
				6: ["4058_4", "好吧……妈妈在门口等我。"],
				7: ["4058_5", "开间房，谢谢。你笑什么？"],
				8: ["4058_5", "我的脸怎么了？……哎呀！"],
				9: ["4058_6", "嗷呜！……喵。"],
				10: ["4058_6", "喵！（老虎也有小时候！）"],
				22: ["4058_7", "小伙子，冠军入住，有没有音乐？"],
				11: ["4058_7", "没见过街舞冠军吗？"],
				23: ["4058_7", "别急！没跳给你看，我不进去！"],
				12: ["4058_8", "嘘……我就上楼两分钟。"],
				13: ["4058_8", "我只是送外卖的！汤都要凉了！"],
				41: ["4058_1", "盖这楼的师傅，你给赶走了？！"],
				42: ["4058_1", "第二位，刮了胡子就是本人呀！"],
				43: ["4058_1", "那位“赵总”，正骑着行李车兜风呢！"],
				44: ["4058_1", "第四位，擦了脸就是本人呀！"],
				45: ["4058_1", "你给老虎开了房？它在抓我的沙发！"],
				46: ["4058_1", "街舞冠军你都赶走？大堂等着她跳呢！"],
				47: ["4058_1", "送外卖的也有房了？那汤谁喝？"],
				16: ["4058_1", "一个都不让住？那我们喝西北风啊！"],
				17: ["4058_1", "全对！……等等，你是来住店的？！"],
			},
		}),
		hints: [
			"第一位：按“请入住”，灰是真的",
			"第二位：剃须刀给他，再按“请入住”",
			"第三位：按“不能住”，胡子有假",
			"第四位：海绵给她，再按“请入住”",
			"第五位：按“不能住”，太迷你了",
			"第六位：收音机给她，再按“请入住”",
			"第七位：按“不能住”，看他的证件",
		],
	};
});
