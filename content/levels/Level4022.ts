import type { Picture } from "../../engine";
import { Level4022 } from "../../game/subLevelCode4/Level4022";
import { combined } from "../kit/combined";
import { cheer, eat, posing, shock, walk } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { stream } from "../kit/places";
import { at, box, disc, faint, hang, line, markup, oval, picture, shape, stand } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { baseballBat, chair, fridge, house, tie, tree } from "../kit/things";
import { hungryCrocodile, swimmingCrocodile } from "../kit/things/crocodile";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { towed } from "../scene/towed";
import { bareRails, way } from "../scene/way";

export default level(Level4022, () => {
	/** A thing that was left on the grass, with the shade below it. */
	const onGrass = (what: Picture) =>
		picture(`${what.name} on the grass`, what.width + 60, what.height + 24, () =>
			[
				faint(0.34, oval(what.width / 2 + 38, what.height - 4, what.width * 0.6, 17, "#1f4a2c")),
				at(30, 0, markup(what)),
				line(
					`M${what.width * 0.3} ${what.height + 14}l-5 -24M${what.width * 0.36} ${what.height + 14}l4 -20M${what.width + 26} ${what.height + 14}l5 -26M${what.width + 34} ${what.height + 14}l9 -18`,
					"#5f9f52",
					5,
				),
			].join(""),
		);
	/** He has tried the old bridge. */
	const bandage = overHead(
		picture(
			"bandaged head",
			240,
			240,
			() =>
				shape("M28 70Q120 34 212 70L214 112Q120 78 26 112z", "#fffaf0") +
				line("M30 84Q120 50 210 84M28 98Q120 64 212 98", "#dcd2bf", 4) +
				line("M160 52V88M142 70H178", "#e23b3b", 9),
		),
	);
	const tuft = (carrot: boolean) =>
		picture(`tuft ${carrot}`, 120, 90, () =>
			shape(
				"M8 88Q18 20 26 60Q40 0 50 56Q62 -6 74 56Q88 10 94 60Q106 30 112 88z",
				carrot ? "#6fae5a" : "#8fc97a",
			),
		);
	const bar = picture(
		"steel bar",
		92,
		92,
		() =>
			line("M12 80L80 12", "#8d97a8", 14) +
			line("M20 66l10 10M34 52l10 10M48 38l10 10M62 24l10 10", "#6b7688", 5),
	);
	const plank = picture(
		"plank",
		92,
		92,
		() =>
			shape("M6 62L74 12L88 30L20 82z", "#d9a066") +
			line("M22 62L72 26M28 72L80 34", "#b97d3c", 4) +
			disc(30, 66, 4, "#8b5a34"),
	);
	const stump = picture(
		"stump",
		420,
		640,
		() => box(180, 580, 60, 60, "#a06a42", 6) + oval(210, 582, 31, 10, "#e0b98a"),
	);

	/** The river up to the waist of whoever has fallen in. */
	const ripples = picture(
		"ripples",
		230,
		110,
		() =>
			shape("M12 34Q115 56 218 34Q226 96 115 108Q4 96 12 34z", "#62b4d4") +
			line("M12 34Q115 56 218 34M26 60Q115 82 204 60M52 84Q115 98 178 84", "#d6f2fb", 6),
	);
	/** The bridge rests between two of them on either bank: those on the near one are larger. */
	const POST = picture(
		"post",
		64,
		170,
		() =>
			faint(0.3, oval(34, 158, 30, 11, "#1f4a2c")) +
			box(14, 12, 36, 146, "#8a5630", 7) +
			box(14, 12, 14, 146, "#b57a48", 6) +
			oval(32, 14, 18, 8, "#dba873") +
			line("M12 46h40M12 57h40", "#e6cf9f", 7),
	);
	/** A thick trunk from bank to bank, sawn flat above, and the rope over it. */
	const beam = (isNear: boolean) =>
		picture(`beam of the bridge ${isNear}`, 470, 300, () => {
			const thick = isNear ? 34 : 24;
			return [
				shape(`M6 240L464 84V${84 + thick * 0.8}L6 ${240 + thick}z`, "#7a4a26"),
				shape("M6 226L456 74L464 86L6 246z", "#c98d55"),
				line(
					`M40 ${246 + thick * 0.3}L200 ${192 + thick * 0.3}M250 ${174 + thick * 0.3}L400 ${124 + thick * 0.3}`,
					"#5f371b",
					4,
				),
				line("M10 146Q240 130 460 8", "#8f6a3c", isNear ? 13 : 10),
				line("M10 143Q240 127 460 5", "#eccb8e", isNear ? 6 : 4),
			].join("");
		});
	/** Where the snake lies. */
	const bough = picture(
		"bough",
		210,
		60,
		() =>
			line("M8 22Q90 44 202 46", "#7d5236", 15) +
			line("M70 34Q50 12 34 8M140 42Q166 20 180 16", "#7d5236", 8),
	);
	/** The water round who swims in it. */
	const wake = picture("wake", 420, 50, () =>
		line("M6 16Q60 34 120 24M150 38Q220 48 290 36M310 22Q370 30 414 12", "#d6f2fb", 6),
	);
	const broken = picture("broken rails", 450, 170, () =>
		line("M10 20L150 120M10 94L110 160M440 14L300 124M440 88L340 160", "#b9793f", 11),
	);
	/** Its sign is seen from beyond the river. */
	const shop = (color: string, roof: string) =>
		picture(
			`tea shop ${color}`,
			460,
			700,
			() =>
				stand(house({ width: 340, height: 440, color, roof }), 230, 700) +
				hang(icon("bubble-tea", 440), 230, 210),
		);

	return {
		row: {
			configId: 4022,
			levelName: "小美过河",
			title: "对岸的奶茶第二杯半价！\n帮小美过河",
			time: 150,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [0, 28], width: 750 },
		...itemScene(Level4022, {
			place: stream({ only: [], width: 1500 }),
			things: () => [
				towed("半价半糖", 104),
				twoLooks("shu", combined(tree({ width: 420, height: 640 }), [bough, 34, 84]), stump).at(-260, 268),
				area("branch", -226, 352, 210, 70),
				thing("fendian", shop("#d9c8f0", "#9a6be0")).at(-214, 284).scaled(0.72).hidden(),
				thing("", shop("#ffe0b8", "#ff8f6e")).at(222, 178),
				area("straw", 232, 455, 80, 130),
				person(
					"ss_bangdai",
					"old-man",
					{ clothes: "shirt", top: "sky", hat: bandage },
					{
						idle: posing(
							{ handL: [44, 84], handR: [20, 60], lean: 4 },
							{ watches: "down right", face: "fearful" },
						),
					},
					{ guaiz: { holds: icon("crutch", 190), holdsIn: "left" } },
				)
					.at(274, -158)
					.scaled(0.78),
				person(
					"ss_bangqiu",
					"man-curly-hair",
					{ clothes: "sporty", top: "green" },
					{
						idle: posing(
							{ handL: [36, 84], handR: [30, 176], lean: -3 },
							{ watches: "down left", face: "shocked" },
						),
					},
					{ qiubang1: { holds: baseballBat(), holdsIn: "left" }, lingdai1: { wears: tie("#f0464d") } },
				)
					.at(418, -172)
					.scaled(0.8),
				person(
					"ss_futou",
					"man-beard",
					{ clothes: "overalls", top: "red" },
					{ idle: posing({ handL: [12, 130], lean: 5 }, { watches: "right", face: "alarmed" }) },
					{ futou: { holds: icon("axe", 150) } },
				)
					.at(-590, -200)
					.scaled(0.8),
				person(
					"laoban",
					"woman-curly-hair",
					{ clothes: "apron", top: "yellow" },
					{
						idle: posing(
							{ handL: [66, 34], handR: [70, 44], lean: 4 },
							{ watches: "left", face: "laughing" },
						),
					},
				)
					.at(566, -176)
					.scaled(0.86),
				twoLooks("cao", tuft(true), tuft(false)).at(-640, -420),
				thing("yizi", onGrass(chair({ width: 104, height: 142 }))).at(-500, -400),
				thing("bridge", beam(false)).at(-6, -196),
				[
					[-226, -232, 0.9],
					[218, -96, 0.72],
				].map(([x, y, size]) => thing("", POST).at(x, y).scaled(size)),
				bareRails(11, [-185, -316], [37, 13], 62),
				thing("broken rails", broken).at(0, -285).hidden(),
				way(11, [-185, -316], [37, 13], { size: 62 }).inSight(),
				thing("", beam(true)).at(14, -286),
				[
					[-204, -330, 1],
					[246, -176, 0.8],
				].map(([x, y, size]) => thing("", POST).at(x, y).scaled(size)),
				// He smells it beyond the bridge, too.
				area("river", 36, -146, 150, 90),
				area("at eyu", -50, -500, 170, 130),
				person(
					"girl",
					"girl",
					{ clothes: "frock", top: "pink" },
					{
						idle: posing(
							{ handL: [26, 150], handR: [120, 206], lean: -8, legL: -12 },
							{ watches: "up right", face: "desperate" },
						),
						walk,
						shock,
						glad: cheer,
					},
				)
					.at(-236, -384)
					.scaled(1.28),
				animal("eyu", hungryCrocodile, { shadow: false }, { "4022_11": eat }).at(74, -598),
				thing("", wake).at(60, -565),
				thing("bo", ripples).at(-185, -470).hidden(),
				thing("bingxiang", onGrass(fridge({ width: 104, height: 190 }))).at(450, -350),
			],

			opensAt: [0, 0],
			// Its rope behind the planks is the bridge as well.
			onto: ["girl", "bridge"],
			speaker: "girl",
			items: {
				guaiz: {
					look: "crutch",
					hint: "河对岸老爷爷的拐杖，拖给小美",
					says: [["ss_bangdai", "拿去！半价那杯归我，少糖！"]],
				},
				qiubang1: {
					look: baseballBat(),
					hint: "绿衣服男孩手里的球棒，拖给小美",
					says: [["ss_bangqiu", "球棒给你！快来拼单，加珍珠！"]],
				},
				youyongquan: {
					look: "ring-buoy",
					at: [176, -372],
					hint: "河里的救生圈，拖给小美",
					says: "游泳圈！踩一脚，弹三下。",
				},
				gangjin1: {
					look: flat(bar),
					at: [600, -360],
					hint: "右边草地上的钢筋，拖给小美",
					says: "钢筋！这桥越来越正规了。",
				},
				lingdai1: {
					look: tie("#f0464d"),
					hint: "卷发男孩的红领带，拖给小美",
					says: [["ss_bangqiu", "领带也拿走，勒得我喝不下奶茶。"]],
				},
				she2: {
					look: "snake",
					at: [-240, 386],
					hint: "树上的绿蛇，拖给小美",
					says: "蛇先生说：我要一杯热的。",
				},
				huluobo1: {
					look: "carrot",
					at: [-640, -410],
					hint: "左边的草丛往上一拔，胡萝卜给小美",
					says: "胡萝卜！兔子，对不起啦。",
				},
				muban1: {
					look: plank,
					at: [-500, -406],
					hint: "左边男人的斧头拖到椅子，木板给小美",
					says: "椅子变木板，坐不了就踩！",
				},
				mutou1: {
					look: "wood",
					at: [-396, -236],
					hint: "左边男人的斧头拖到大树，木头给小美",
					says: "一整根木头！明年我种两棵。",
				},
				boliping1: {
					look: "bottle-with-popping-cork",
					at: [440, -290],
					hint: "点一下右边的冰箱，后面的瓶子给小美",
					says: "玻璃瓶！轻点踩，会“叮”。",
				},
				eyu1: {
					look: swimmingCrocodile(180, "left"),
					at: [30, -450],
					hint: "冰箱后面的肉拖给鳄鱼，喂饱了把它拖给小美",
					says: "鳄鱼吃饱了，说可以踩一下。",
				},
				rou1: { look: "cut-of-meat", onto: "rails", at: [480, -380], says: "肉铺路？……鳄鱼来了！啊！" },
				futou: { look: "axe", onto: "rails", says: "斧头放桥上……桥断啦！" },
				"rou1>eyu": { onto: ["eyu", "river", "at eyu"] },
				ss_bangqiu: { by: "tap" },
				straw: { by: "tap", anyhow: true },
				branch: { by: "tap", anyhow: true },
				yizi: { by: "tap", anyhow: true },
				"futou>yizi": {},
				"futou>shu": {},
				cao: { by: "up" },
				bingxiang: { by: "tap" },
			},
			voices: {
				girl: "girl",
				ss_bangdai: "oldMan",
				ss_bangqiu: "man",
				ss_futou: "man",
				laoban: "woman",
				eyu: "monster",
			},
			lines: {
				25: ["girl", "斧头搁桥上？木头最怕它！"],
				24: ["girl", "肉给我？鳄鱼也闻得到！"],
				1: ["girl", "第二杯半价！可是……桥板呢？"],
				4: ["girl", "到啦！老板，要四杯！"],
				16: ["eyu", "嗯，五分熟。谢谢款待。"],
				17: ["laoban", "卖完啦！新开的分店……在你来的那边。"],
				18: ["ss_futou", "怪我！斧头一碰，桥板全断了。"],
				19: ["laoban", "那是招牌！拔了谁还认得我？"],
				21: ["girl", "这根一踩就断，我要粗的！"],
				22: ["ss_bangqiu", "我脖子……好紧……"],
				23: ["girl", "整把椅子太高，我只要坐的那块板！"],
				20: effect("hit", "4022_axe"),
			},
		}),
	};
});
