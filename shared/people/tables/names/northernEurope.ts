import type { NamePool } from './namePool.ts';

/** Dutch. */
export const NL: NamePool = {
  firstM: [
    'Daan', 'Sem', 'Lucas', 'Bram', 'Thijs', 'Jeroen', 'Pieter', 'Willem', 'Joost', 'Maarten', 'Sander', 'Ruben',
    'Niels', 'Koen', 'Bas', 'Tim', 'Wouter', 'Jasper', 'Stijn', 'Floris', 'Gijs', 'Hendrik', 'Jelle', 'Teun', 'Dirk',
    'Arjen', 'Michiel', 'Rutger', 'Sjoerd', 'Bart', 'Lars', 'Tijmen', 'Roel', 'Geert', 'Kees',
  ],
  firstF: [
    'Sanne', 'Lotte', 'Fleur', 'Femke', 'Anouk', 'Maaike', 'Marieke', 'Eva', 'Lieke', 'Iris', 'Noor', 'Saskia',
    'Annelies', 'Roos', 'Esmée', 'Floor', 'Nienke', 'Willemijn', 'Marloes', 'Ilse', 'Merel', 'Tess', 'Jasmijn',
    'Karlijn', 'Lisanne', 'Mirjam', 'Hanneke', 'Elise', 'Fenna', 'Renske', 'Janneke', 'Britt', 'Evelien', 'Suzanne',
    'Liesbeth',
  ],
  last: [
    'de Jong', 'Jansen', 'de Vries', 'van den Berg', 'van Dijk', 'Bakker', 'Janssen', 'Visser', 'Smit', 'Meijer',
    'de Boer', 'Mulder', 'de Groot', 'Bos', 'Vos', 'Peeters', 'Hendriks', 'van Leeuwen', 'Dekker', 'Brouwer', 'de Wit',
    'Dijkstra', 'Smits', 'de Graaf', 'van der Meer', 'van der Linden', 'Kok', 'Jacobs', 'de Haan', 'Vermeulen',
    'van den Heuvel', 'van der Veen', 'van den Broek', 'de Bruijn', 'Schouten', 'van Beek', 'Willems', 'van Vliet',
    'van de Ven', 'Hoekstra', 'Maas', 'Verhoeven', 'Koster', 'van Dam', 'van der Wal', 'Prins', 'Blom', 'Huisman',
    'Kuipers', 'van Veen', 'Post', 'Kuiper', 'Veenstra', 'Kramer', 'Scholten', 'van Wijk', 'Postma', 'Martens', 'Vink',
    'de Ruiter', 'Timmermans',
  ],
};

/** German. */
export const DE: NamePool = {
  firstM: [
    'Lukas', 'Leon', 'Finn', 'Jonas', 'Felix', 'Maximilian', 'Moritz', 'Niklas', 'Tobias', 'Sebastian', 'Stefan',
    'Andreas', 'Markus', 'Matthias', 'Jürgen', 'Klaus', 'Wolfgang', 'Uwe', 'Jörg', 'Torsten', 'Ralf', 'Dieter',
    'Holger', 'Fabian', 'Philipp', 'Benedikt', 'Johannes', 'Christoph', 'Dominik', 'Sven', 'Kai', 'Lennart',
    'Konstantin', 'Reto', 'Urs',
  ],
  firstF: [
    'Hannah', 'Mia', 'Lena', 'Leonie', 'Johanna', 'Katharina', 'Franziska', 'Julia', 'Anna', 'Laura', 'Sabine', 'Petra',
    'Claudia', 'Monika', 'Birgit', 'Heike', 'Andrea', 'Anja', 'Katrin', 'Stefanie', 'Susanne', 'Ursula', 'Annika',
    'Svenja', 'Maren', 'Greta', 'Theresa', 'Verena', 'Carina', 'Jana', 'Nadine', 'Silke', 'Antje', 'Marlene', 'Wiebke',
  ],
  last: [
    'Müller', 'Schmidt', 'Schneider', 'Fischer', 'Weber', 'Meyer', 'Wagner', 'Becker', 'Schulz', 'Hoffmann', 'Schäfer',
    'Koch', 'Bauer', 'Richter', 'Klein', 'Wolf', 'Schröder', 'Neumann', 'Schwarz', 'Zimmermann', 'Braun', 'Krüger',
    'Hofmann', 'Hartmann', 'Lange', 'Schmitt', 'Werner', 'Krause', 'Meier', 'Lehmann', 'Köhler', 'Herrmann', 'König',
    'Walter', 'Huber', 'Kaiser', 'Fuchs', 'Lang', 'Scholz', 'Möller', 'Weiß', 'Jung', 'Hahn', 'Schubert', 'Vogel',
    'Friedrich', 'Keller', 'Günther', 'Berger', 'Winkler', 'Roth', 'Beck', 'Lorenz', 'Baumann', 'Franke', 'Albrecht',
    'Gruber', 'Steiner', 'Brandt', 'Seidel',
  ],
};

/** Swedish, Norwegian and Danish. */
export const SCAN: NamePool = {
  firstM: [
    'Erik', 'Anders', 'Johan', 'Karl', 'Nils', 'Gustav', 'Henrik', 'Magnus', 'Mikael', 'Oskar', 'Axel', 'Björn',
    'Fredrik', 'Mattias', 'Per', 'Olav', 'Bjørn', 'Håkon', 'Eirik', 'Sindre', 'Torstein', 'Espen', 'Geir', 'Knut',
    'Trond', 'Søren', 'Mads', 'Rasmus', 'Jens', 'Kasper', 'Mikkel', 'Frederik', 'Troels', 'Asger', 'Emil',
  ],
  firstF: [
    'Astrid', 'Ingrid', 'Freja', 'Elsa', 'Maja', 'Linnea', 'Ebba', 'Saga', 'Karin', 'Malin', 'Sigrid', 'Solveig', 'Liv',
    'Kari', 'Ragnhild', 'Tuva', 'Silje', 'Ida', 'Thea', 'Hilde', 'Mette', 'Signe', 'Kirsten', 'Pernille', 'Lærke',
    'Ditte', 'Birgitte', 'Frida', 'Tove', 'Åsa', 'Gunilla', 'Agnes', 'Alva', 'Marit', 'Nanna',
  ],
  last: [
    'Andersson', 'Johansson', 'Karlsson', 'Nilsson', 'Eriksson', 'Larsson', 'Olsson', 'Persson', 'Svensson',
    'Gustafsson', 'Lindberg', 'Lindqvist', 'Lindgren', 'Bergström', 'Lundberg', 'Sandberg', 'Forsberg', 'Sjöberg',
    'Engström', 'Holmberg', 'Nyström', 'Ekström', 'Wallin', 'Åberg', 'Hansen', 'Johansen', 'Olsen', 'Larsen',
    'Andersen', 'Pedersen', 'Nilsen', 'Kristiansen', 'Haugen', 'Hagen', 'Berg', 'Dahl', 'Lund', 'Solberg', 'Moen',
    'Strand', 'Bakken', 'Lie', 'Halvorsen', 'Aasen', 'Jensen', 'Nielsen', 'Christensen', 'Sørensen', 'Rasmussen',
    'Jørgensen', 'Madsen', 'Thomsen', 'Poulsen', 'Møller', 'Mortensen', 'Østergaard', 'Kjær', 'Vestergaard',
  ],
};

/** Polish. Surnames that do not change with gender, since one list serves both. */
export const PL: NamePool = {
  firstM: [
    'Jakub', 'Piotr', 'Krzysztof', 'Tomasz', 'Paweł', 'Michał', 'Marcin', 'Andrzej', 'Grzegorz', 'Łukasz', 'Mateusz',
    'Wojciech', 'Kamil', 'Maciej', 'Bartosz', 'Szymon', 'Rafał', 'Dariusz', 'Marek', 'Jacek', 'Zbigniew', 'Filip',
    'Kacper', 'Przemysław', 'Stanisław',
  ],
  firstF: [
    'Katarzyna', 'Małgorzata', 'Agnieszka', 'Magdalena', 'Joanna', 'Aleksandra', 'Zofia', 'Ewa', 'Barbara', 'Karolina',
    'Justyna', 'Beata', 'Dorota', 'Weronika', 'Zuzanna', 'Alicja', 'Paulina', 'Patrycja', 'Iwona', 'Halina', 'Kinga',
    'Dominika', 'Izabela', 'Urszula', 'Jolanta',
  ],
  last: [
    'Nowak', 'Wójcik', 'Kowalczyk', 'Woźniak', 'Mazur', 'Krawczyk', 'Kaczmarek', 'Zając', 'Król', 'Wieczorek', 'Wróbel',
    'Dudek', 'Adamczyk', 'Pawlak', 'Sikora', 'Walczak', 'Stępień', 'Baran', 'Michalak', 'Szewczyk', 'Pietrzak',
    'Marciniak', 'Bąk', 'Włodarczyk', 'Duda', 'Wilk', 'Lis', 'Kubiak', 'Mazurek', 'Kołodziej', 'Sobczak', 'Kaźmierczak',
    'Krupa', 'Błaszczyk', 'Mróz', 'Szymczak', 'Kozak', 'Kania', 'Janik', 'Urban',
  ],
};

/** Russian, romanised. Surnames that do not change with gender, since one list serves both. */
export const RU: NamePool = {
  firstM: [
    'Aleksandr', 'Dmitri', 'Sergei', 'Andrei', 'Aleksei', 'Mikhail', 'Ivan', 'Nikolai', 'Vladimir', 'Pavel', 'Yuri',
    'Oleg', 'Igor', 'Maksim', 'Artyom', 'Kirill', 'Roman', 'Viktor', 'Anton', 'Boris', 'Yevgeni', 'Denis', 'Grigori',
    'Stanislav', 'Timur',
  ],
  firstF: [
    'Olga', 'Tatiana', 'Irina', 'Svetlana', 'Yekaterina', 'Anastasia', 'Yelena', 'Natalya', 'Marina', 'Yulia', 'Darya',
    'Ksenia', 'Polina', 'Galina', 'Lyudmila', 'Nadezhda', 'Vera', 'Oksana', 'Alina', 'Larisa', 'Viktoria', 'Valeria',
    'Yevgenia', 'Zinaida', 'Varvara',
  ],
  last: [
    'Shevchenko', 'Bondarenko', 'Kovalenko', 'Tkachenko', 'Kravchenko', 'Petrenko', 'Savchenko', 'Lysenko', 'Marchenko',
    'Rudenko', 'Moroz', 'Melnik', 'Kovalchuk', 'Polishchuk', 'Boyko', 'Chernykh', 'Sedykh', 'Belykh', 'Dolgikh',
    'Kruglykh', 'Tkach', 'Sokol', 'Zhuk', 'Kravets', 'Koval', 'Bondar', 'Gonchar', 'Lebed', 'Voloshchuk', 'Kuzmich',
    'Yurchenko', 'Klimenko', 'Pavlenko', 'Litvinenko', 'Stankevich',
  ],
};
