import type { NamePool } from './namePool.ts';

/** American English. */
export const US: NamePool = {
  firstM: [
    'James', 'Michael', 'Robert', 'David', 'William', 'Joseph', 'Thomas', 'Christopher', 'Matthew', 'Anthony', 'Andrew',
    'Joshua', 'Kevin', 'Brian', 'Jason', 'Ryan', 'Jacob', 'Tyler', 'Brandon', 'Justin', 'Ethan', 'Nathan', 'Zachary',
    'Kyle', 'Austin', 'Caleb', 'Mason', 'Logan', 'Marcus', 'Derek', 'Travis', 'Wyatt', 'Cody', 'Darnell', 'Garrett',
  ],
  firstF: [
    'Mary', 'Jennifer', 'Linda', 'Elizabeth', 'Jessica', 'Sarah', 'Karen', 'Ashley', 'Emily', 'Michelle', 'Amanda',
    'Melissa', 'Stephanie', 'Rebecca', 'Lauren', 'Megan', 'Rachel', 'Heather', 'Brittany', 'Madison', 'Kayla',
    'Abigail', 'Samantha', 'Natalie', 'Allison', 'Kimberly', 'Courtney', 'Brooke', 'Savannah', 'Hailey', 'Vanessa',
    'Erin', 'Paige', 'Tiffany', 'Keisha',
  ],
  last: [
    'Smith', 'Johnson', 'Williams', 'Brown', 'Jones', 'Miller', 'Davis', 'Wilson', 'Anderson', 'Taylor', 'Moore',
    'Jackson', 'Martin', 'Lee', 'Thompson', 'White', 'Harris', 'Clark', 'Lewis', 'Robinson', 'Walker', 'Young', 'Allen',
    'King', 'Wright', 'Scott', 'Hill', 'Green', 'Adams', 'Nelson', 'Baker', 'Hall', 'Campbell', 'Mitchell', 'Carter',
    'Roberts', 'Phillips', 'Parker', 'Collins', 'Stewart', 'Morris', 'Rogers', 'Reed', 'Cook', 'Morgan', 'Bell',
    'Cooper', 'Peterson', 'Bailey', 'Howard', 'Brooks', 'Sanders', 'Myers', 'Foster', 'Sullivan', 'Jenkins', 'Perry',
    'Ramirez', 'Coleman', 'Hayes',
  ],
};

/** British English. */
export const GB: NamePool = {
  firstM: [
    'Oliver', 'George', 'Harry', 'Jack', 'Charlie', 'Alfie', 'Oscar', 'Archie', 'Henry', 'Edward', 'Freddie', 'Callum',
    'Liam', 'Connor', 'Lewis', 'Owen', 'Rhys', 'Gareth', 'Alistair', 'Hamish', 'Angus', 'Fraser', 'Declan', 'Seán',
    'Ciarán', 'Nigel', 'Graham', 'Colin', 'Stuart', 'Ian', 'Toby', 'Rupert', 'Hugh', 'Lachlan',
  ],
  firstF: [
    'Olivia', 'Amelia', 'Isla', 'Poppy', 'Freya', 'Charlotte', 'Sophie', 'Grace', 'Lily', 'Evie', 'Florence', 'Phoebe',
    'Imogen', 'Harriet', 'Eleanor', 'Georgia', 'Holly', 'Lucy', 'Gemma', 'Fiona', 'Eilidh', 'Niamh', 'Siobhán', 'Aoife',
    'Bronwen', 'Cerys', 'Philippa', 'Rosie', 'Matilda', 'Beatrice', 'Abbie', 'Kirsty', 'Nicola', 'Bethany', 'Maisie',
  ],
  last: [
    'Evans', 'Davies', 'Hughes', 'Edwards', 'Turner', 'Wood', 'Clarke', 'Ward', 'Harrison', 'Watson', 'Price',
    'Bennett', 'Gray', 'Chapman', 'Holmes', 'Palmer', 'Mills', 'Barnes', 'Knight', 'Lloyd', 'Butler', 'Barker',
    'Fisher', 'Stevens', 'Pearson', 'Fletcher', 'Hunt', 'Shaw', 'Webb', 'Atkinson', 'Dawson', 'Whitaker', 'Ashworth',
    'Pritchard', 'Griffiths', 'Bevan', 'MacDonald', 'MacLeod', 'Murray', 'Reid', 'Sinclair', 'Ferguson', 'Cameron',
    'Douglas', 'Murphy', 'Kelly', "O'Brien", "O'Connor", 'Walsh', 'Byrne', 'Gallagher', 'Doyle', 'Fitzgerald',
    'Thornton', 'Hargreaves', 'Pemberton', 'Radcliffe', 'Lawson', 'Sutton', 'Lloyd-Jones',
  ],
};

/** South African (English, Afrikaans and Bantu-language names). */
export const ZA: NamePool = {
  firstM: [
    'Sipho', 'Thabo', 'Bongani', 'Themba', 'Mandla', 'Sibusiso', 'Kagiso', 'Tshepo', 'Lwazi', 'Vusi', 'Jaco', 'Riaan',
    'Hennie', 'Francois', 'Wian', 'Grant', 'Craig', 'Warren',
  ],
  firstF: [
    'Thandiwe', 'Nomvula', 'Zanele', 'Lerato', 'Naledi', 'Busisiwe', 'Palesa', 'Nokuthula', 'Lindiwe', 'Refilwe',
    'Annelie', 'Marike', 'Elmarie', 'Liezel', 'Candice', 'Tamsin',
  ],
  last: [
    'Dlamini', 'Nkosi', 'Ndlovu', 'Khumalo', 'Mokoena', 'Mahlangu', 'Sithole', 'Mthembu', 'Zulu', 'Ngcobo', 'Molefe',
    'Mabaso', 'Radebe', 'Tshabalala', 'Motaung', 'van der Merwe', 'Botha', 'Pretorius', 'du Plessis', 'van Wyk',
    'Venter', 'Coetzee', 'Nel', 'le Roux', 'du Toit', 'Fourie', 'Naidoo', 'Daniels', 'Petersen', 'Abrahams',
  ],
};
